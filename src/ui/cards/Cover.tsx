import { StyleSheet, View } from 'react-native';
import { CachedImage } from '@/platform/photos/CachedImage';
import { theme } from '@/theme';

interface Props {
  /** Without a picture there is no cover. */
  readonly uri?: string;
  /** A square beside a text, instead of a picture across the whole width. */
  readonly isSmall?: boolean;
}

/** The picture of an article. */
export const Cover = ({ uri, isSmall }: Props) =>
  uri ? (
    <View style={[styles.cover, isSmall ? styles.small : styles.wide]}>
      <CachedImage uri={uri} radius={theme.radiusSmall} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  cover: { borderRadius: theme.radiusSmall, backgroundColor: theme.colorNeutral10 },
  small: { width: 64, height: 64 },
  wide: { width: '100%', aspectRatio: 16 / 9, marginBottom: theme.space.label },
});
