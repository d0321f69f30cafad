import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Messages } from '@/messages/common';
import { FadeIn } from '@/platform/motion/FadeIn';
import { theme } from '@/theme';
import { useIntl } from '../intl';

/** Shorter waits show nothing, which would only flicker. */
const DELAY_MS = 200;

const opacities = [0.9, 0.7, 0.5, 0.3, 0.15];

interface Props {
  /** At most five. */
  readonly texts?: number;
  readonly style?: StyleProp<ViewStyle>;
}
/** In place of texts that are on their way: the one look of everything that loads. */
export function GreyLines({ texts, style }: Props) {
  const { formatMessage } = useIntl();
  return (
    <FadeIn after={DELAY_MS} style={[styles.place, style]}>
      <View accessible role="progressbar" aria-label={formatMessage(Messages.loading)} style={styles.rows}>
        {opacities.slice(0, texts).map(opacity => (
          <View key={opacity} style={[styles.row, { opacity }]}>
            <View style={[styles.line, styles.short]} />
            <View style={styles.line} />
          </View>
        ))}
      </View>
    </FadeIn>
  );
}

const styles = StyleSheet.create({
  place: { padding: theme.space.page, pointerEvents: 'none' },
  rows: { gap: theme.space.section },
  row: { gap: theme.space.label },
  line: { height: 12, borderRadius: 6, backgroundColor: theme.colorSecondary20 },
  short: { width: '40%' },
});
