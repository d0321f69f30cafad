/*
 * Draws a ring that fills with the download progress from the store, with the rounded percentage
 * in its middle.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { dot, line } from '@/icons/shapes';
import { Svg } from '@/platform/drawing/svg';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { Text } from '../Text';

const SIZE = 200;
/**
 * The radius is 96, so the diameter is `SIZE - 8` and the length about 603.
 */
const LENGTH = Math.PI * (SIZE - 8);
/**
 * Starts at the top and runs clockwise in two half circles, so the ring fills from there.
 */
const circle = 'M100 4a96 96 0 1 1 0 192a96 96 0 1 1 0-192';

/** How much of an update has been downloaded. */
export default function CodePushProgress() {
  const progress = Math.round(useSelector(selectors.codePushUpdateProgress));
  // At 25 the dash is about 151 of 603, followed by a gap that covers the rest.
  const done = line(circle, theme.colorPrimary, 6, `${(LENGTH * progress) / 100} ${LENGTH}`);
  const ring = dot(100, 100, 96, theme.dark) + line(circle, theme.white, 3) + done;
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={progress}
      style={styles.place}
    >
      <Svg width={SIZE} height={SIZE} xml={`<svg viewBox="0 0 ${SIZE} ${SIZE}">${ring}</svg>`} />
      <Text size={32} weight="light" color="white" style={styles.number}>
        {progress}%
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  number: { position: 'absolute' },
});
