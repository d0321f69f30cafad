import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import type { CachedImageProps } from './CachedImage.types';
import { cachePolicyOf } from './cachePolicy';

/** Fills its frame. The picture is only fetched again if its address changes. */
export const CachedImage = ({ uri, radius }: CachedImageProps) => (
  <Image
    source={uri}
    cachePolicy={cachePolicyOf(uri)}
    recyclingKey={uri}
    style={[StyleSheet.absoluteFill, { borderRadius: radius }]}
  />
);
