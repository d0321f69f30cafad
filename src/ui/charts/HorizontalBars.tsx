import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { Text } from '../Text';
import { toBars } from './bars';
import { Canvas } from './Canvas';
import { drawBar } from './patterns';
import { Stepped } from './Stepped';
import { ticksTo } from './scale';
import { type ChartSettings, tell, writeValue } from './settings';

interface Props {
  readonly settings: ChartSettings;
  readonly isStacked: boolean;
  readonly highest: number;
}

const THICKNESS = 18;

/** Bars from left to right, one label below the other, all at once: a second scroll area would catch the finger. */
export function HorizontalBars({ settings, isStacked, highest }: Props) {
  const { title, labels, series } = settings;
  const [touched, setTouched] = useState<number>();
  const [width, setWidth] = useState(200);
  const ticks = ticksTo(highest);
  const scale = width / (ticks.at(-1) ?? 1);
  const unit = Math.max(theme.touch, isStacked ? 0 : THICKNESS * series.length);
  const value = touched === undefined ? '' : [labels[touched], ...tell(settings, touched)].join(', ');

  const draw = (label: number) =>
    toBars(settings, isStacked, label, label + 1)
      .map(({ at, thickness, from, value, color, series }) => {
        const size = { width: value * scale, height: thickness * unit };
        return drawBar({ x: from * scale, y: (at - label) * unit, ...size }, color, series);
      })
      .join('');

  return (
    <Stepped
      label={title}
      count={labels.length}
      selected={touched}
      value={value}
      onSelect={setTouched}
      style={styles.chart}
    >
      {labels.map((label, at) => (
        <Pressable
          key={at}
          tabIndex={-1}
          onPress={() => setTouched(at === touched ? undefined : at)}
          style={styles.row}
        >
          <Text look="caption" bold={at === touched} numberOfLines={2} style={styles.label}>
            {label}
          </Text>
          <View
            onLayout={at ? undefined : ({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
            style={styles.bars}
          >
            <Canvas width={width} height={unit} shapes={draw(at)} />
            {at === touched && (
              <View pointerEvents="none" style={styles.bubble}>
                {tell(settings, at).map(line => (
                  <Text key={line} look="note" bold color="white">
                    {line}
                  </Text>
                ))}
              </View>
            )}
          </View>
        </Pressable>
      ))}
      <View style={styles.row}>
        <View style={styles.label} />
        <View style={styles.ticks}>
          {[0, ticks.at(-1) ?? 1].map(tick => (
            <Text key={tick} look="caption">
              {writeValue(settings, tick)}
            </Text>
          ))}
        </View>
      </View>
    </Stepped>
  );
}

const styles = StyleSheet.create({
  chart: { paddingTop: theme.space.label },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  label: { width: '28%', textAlign: 'right' },
  bars: { flex: 1, borderLeftWidth: 1.5, borderColor: theme.colorNeutral40 },
  ticks: { flex: 1, flexDirection: 'row', justifyContent: 'space-between' },
  bubble: {
    position: 'absolute',
    right: 0,
    top: theme.space.tight,
    paddingHorizontal: theme.space.label,
    paddingVertical: theme.space.tight,
    borderRadius: theme.radiusSmall,
    backgroundColor: theme.dark,
  },
});
