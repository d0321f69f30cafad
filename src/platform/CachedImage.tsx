import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import type { CachedImageProps } from './CachedImage.types';

/** Fills its frame, and keeps what was fetched for as long as the address stays the same. */
export const CachedImage = ({ uri, radius }: CachedImageProps) => (
  <Image source={uri} recyclingKey={uri} style={[StyleSheet.absoluteFill, { borderRadius: radius }]} />
);
