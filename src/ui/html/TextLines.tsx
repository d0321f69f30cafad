/*
 * Draws three grey bars of different widths over the place of the text, letting touches through.
 */
import { StyleSheet, View } from 'react-native';
import { FadeIn } from '@/platform/motion/FadeIn';
import { theme } from '@/theme';

/**
 * The widths are also the React keys, so they must differ from each other.
 */
const widths = ['80%', '100%', '30%'] as const;

/** A placeholder for a text that is still loading. */
export const TextLines = () => (
  <FadeIn after={150} style={styles.lines}>
    {widths.map(width => (
      <View key={width} style={[styles.line, { width }]} />
    ))}
  </FadeIn>
);

const styles = StyleSheet.create({
  lines: { position: 'absolute', left: 15, right: 15, top: 15, gap: 10, pointerEvents: 'none' },
  line: { height: 12, borderRadius: 6, backgroundColor: theme.colorNeutral10 },
});
