/*
 * Draws a security score as two arcs over each other, a neutral one for the whole scale and a
 * coloured one for the part reached, with the number and its level below. levelOf picks the arc's
 * colour and the pill's tone, while the caller words the level.
 */
import { StyleSheet, View } from 'react-native';
import { line } from '@/icons/shapes';
import { Svg } from '@/platform/drawing/svg';
import { theme } from '@/theme';
import { StatusPill } from '@/ui/cards/StatusPill';
import { Text } from '@/ui/Text';
import { levelOf } from './levels';

const WIDTH = 216;
const HEIGHT = 116;
const RADIUS = 100;
const START = -85;
const SPAN = 170;

/** A point of the arc; the angle is measured from its top. */
function pointAt(angle: number) {
  // Angle 0 is the top of the circle, so sine gives x and cosine gives y: pointAt(0) is "108 8".
  const radians = (angle * Math.PI) / 180;
  return `${WIDTH / 2 + RADIUS * Math.sin(radians)} ${HEIGHT - 8 - RADIUS * Math.cos(radians)}`;
}

/**
 * The sweep is at most 170 degrees, which is why the large-arc flag can stay 0.
 */
const arc = (part: number) => `M${pointAt(START)}A${RADIUS} ${RADIUS} 0 0 1 ${pointAt(START + SPAN * part)}`;

interface Props {
  readonly score: number;
  readonly level: string;
}

/** The score on an arc from 0 to 100. */
export function Gauge({ score, level }: Props) {
  const { mark, tone } = levelOf(score);
  // Only the arc is clamped, not the printed number. A score of 70 gives 0.7, and the arc ends at
  // -85 + 119 = 34 degrees.
  const part = Math.min(Math.max(score / 100, 0), 1);
  const shapes = line(arc(1), theme.colorNeutral10, 10) + (part > 0 ? line(arc(part), mark, 10) : '');
  return (
    <View style={styles.gauge}>
      <Svg
        width={WIDTH}
        height={HEIGHT}
        xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">${shapes}</svg>`}
      />
      <View style={styles.value}>
        <Text bold color="secondary" style={styles.score}>
          {score}
        </Text>
        <StatusPill label={level} tone={tone} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  gauge: { alignItems: 'center' },
  value: { alignItems: 'center', gap: theme.space.tight, marginTop: -theme.space.end * 2 },
  score: { fontSize: 40, lineHeight: 48 },
});
