import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { type Tone, toneOf, tones } from '@/theme/tones';
import { Text } from '../Text';

interface Props {
  readonly label: string | null | undefined;
  /** What the status means, or the colour that the service has sent for it. */
  readonly tone: keyof typeof tones | { readonly color: string | null | undefined };
}

const resolve = (tone: Props['tone']): Tone => (typeof tone === 'string' ? tones[tone] : toneOf(tone.color));

/** A status is always a word: its colour only repeats it. */
export function StatusPill({ label, tone }: Props) {
  if (!label) return null;
  const { text, ground } = resolve(tone);
  return (
    <View style={[styles.pill, { backgroundColor: ground }]}>
      <Text look="caption" weight="semiBold" style={{ color: text }}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexShrink: 0,
    maxWidth: '100%',
    paddingHorizontal: theme.space.label,
    paddingVertical: theme.space.tight,
    borderRadius: theme.radiusSmall,
  },
});
