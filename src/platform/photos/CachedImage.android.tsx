import { Image, StyleSheet } from 'react-native';
import type { CachedImageProps } from './CachedImage.types';

/**
 * The library that draws it on iPhones keeps pictures in Android's graphics memory. The pins of maps and snapshots of
 * pages are drawn without that: the app would end.
 */
export const CachedImage = ({ uri, radius }: CachedImageProps) => (
  <Image
    key={uri}
    source={{ uri }}
    // Photos of many megapixels are read only as large as they show.
    resizeMethod="resize"
    fadeDuration={0}
    style={[StyleSheet.absoluteFill, { borderRadius: radius }]}
  />
);
