/*
 * Draws the icon of a clocking device on a coloured square; deviceOf supplies the icon and the
 * tone.
 */
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { tones } from '@/theme/tones';
import { deviceOf } from './devices';

/** Keeps its place for unknown devices, so that all names begin on one line. */
export function DeviceMark({ device }: { readonly device?: string }) {
  const known = deviceOf(device);
  if (!known) return <View style={styles.square} />;
  const { Icon, tone } = known;
  // A tone is a pair of colours: for 'mobile' the tone is 'info', so the icon takes
  // tones.info.text and the square tones.info.ground.
  const { text, ground } = tones[tone];
  return (
    <View aria-hidden style={[styles.square, { backgroundColor: ground }]}>
      <Icon width={20} height={20} color={text} />
    </View>
  );
}

const styles = StyleSheet.create({
  square: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius,
  },
});
