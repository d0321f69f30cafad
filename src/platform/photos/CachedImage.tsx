import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import type { CachedImageProps } from './CachedImage.types';

/** Fills its frame. The picture is only fetched again if its address changes. */
export const CachedImage = ({ uri, radius }: CachedImageProps) => (
  <Image source={uri} recyclingKey={uri} style={[StyleSheet.absoluteFill, { borderRadius: radius }]} />
);
