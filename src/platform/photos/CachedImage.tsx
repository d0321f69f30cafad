import { Image } from 'expo-image';
import { useState } from 'react';
import { Image as PlainImage, Platform, StyleSheet } from 'react-native';
import type { CachedImageProps } from './CachedImage.types';
import { cachePolicyOf } from './cachePolicy';

/**
 * This library keeps pictures in Android's graphics memory. The pins of maps and snapshots of pages are drawn without
 * that: the app would end. They only show what comes from the network, and React Native would copy a file of the phone.
 */
const isPlain = (uri: string) => Platform.OS === 'android' && uri.startsWith('http');

/** Fills its frame. The picture is only fetched again if its address changes. */
export function CachedImage({ uri, radius }: CachedImageProps) {
  const [loaded, setLoaded] = useState<string>();
  const shared = {
    onLoad: () => setLoaded(uri),
    // What lies below shows until then, but not through the picture.
    style: [
      StyleSheet.absoluteFill,
      { borderRadius: radius, backgroundColor: loaded === uri ? 'white' : undefined },
    ],
  };
  return isPlain(uri) ? (
    // Photos of many megapixels are read only as large as they show.
    <PlainImage key={uri} source={{ uri }} resizeMethod="resize" fadeDuration={0} {...shared} />
  ) : (
    <Image source={uri} cachePolicy={cachePolicyOf(uri)} recyclingKey={uri} {...shared} />
  );
}
