import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { cachePolicyOf } from './cachePolicy';
import type { PictureProps } from './Picture.types';

/** Shows the whole picture, as large as its frame allows. */
export const Picture = ({ uri, label, ...events }: PictureProps) => (
  <Image
    source={uri}
    cachePolicy={cachePolicyOf(uri)}
    contentFit="contain"
    accessible
    accessibilityRole="image"
    accessibilityLabel={label}
    style={StyleSheet.absoluteFill}
    {...events}
  />
);
