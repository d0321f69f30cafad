import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ownPinch } from '@/platform/drawing/ownPinch';
import { theme } from '@/theme';
import { Bubble } from './Bubble';
import { Canvas } from './Canvas';
import { isReadable, Labels } from './Labels';
import { Stepped } from './Stepped';
import { ticksTo } from './scale';
import { type ChartSettings, tell, writeValue } from './settings';
import { usePlot } from './usePlot';
import { ValueAxis } from './ValueAxis';
import { ZoomButtons } from './ZoomButtons';

/** What has been touched: everything at a label, or one series of it. */
export interface Touched {
  readonly label: number;
  readonly series?: number;
}

/** From labels and values to points of the screen. */
export interface Frame {
  readonly unit: number;
  toY(value: number): number;
}

interface Props {
  readonly settings: ChartSettings;
  /** How many labels show at a time. One drags to the others. */
  readonly inView: number;
  readonly highest: number;
  readonly isTurned?: boolean;
  /** The shapes of the labels from `first` up to but not including `end`. */
  readonly draw: (frame: Frame, first: number, end: number, touched?: Touched) => string;
  /** What lies at this distance from the start, in labels. */
  readonly find: (at: number) => Touched;
  /** Where the bubble points to. */
  readonly locate: (touched: Touched) => { readonly at: number; readonly value: number };
}

/** Room for the value of the highest bar. */
const HEAD = 36;
const HEIGHT = 236;

/** A chart with values upwards and labels from left to right. The values' axis stands still. */
export function Plot({ settings, inView, highest, isTurned = false, draw, find, locate }: Props) {
  const { title, labels, latest } = settings;
  const [touched, setTouched] = useState<Touched>();
  /** What was in view then. The bubble stays where it is when the chart is dragged on. */
  const [range, setRange] = useState({ from: 0, to: 0 });
  const plot = usePlot({ count: labels.length, inView, latest }, at => {
    const next = find(Math.min(at, labels.length - 0.01));
    const isSame = next.label === touched?.label && next.series === touched.series;
    setTouched(isSame ? undefined : next);
    setRange(plot.range());
  });
  const { unit, perPart, part } = plot;

  const ticks = ticksTo(highest);
  const top = ticks.at(-1) ?? 1;
  const toY = (value: number) => HEIGHT - (value / top) * (HEIGHT - HEAD);
  const frame = { unit, toY };
  const lines = touched ? tell(settings, touched.label, touched.series) : [];
  const place = touched && locate(touched);
  const label = touched ? (labels[touched.label] ?? '') : '';

  function select(label?: number) {
    setTouched(label === undefined ? undefined : { label });
    if (label !== undefined) plot.reveal(label);
    setRange(plot.range());
  }

  return (
    <View>
      <Stepped
        label={title}
        count={labels.length}
        selected={touched?.label}
        start={latest}
        value={[label, ...lines].join(', ')}
        onSelect={select}
        style={styles.row}
      >
        <ValueAxis ticks={ticks} toY={toY} height={HEIGHT} write={value => writeValue(settings, value)} />
        <ScrollView
          ref={plot.view}
          horizontal
          tabIndex={-1}
          scrollEnabled={!plot.isPinching}
          scrollEventThrottle={16}
          onLayout={({ nativeEvent }) => plot.onWidth(nativeEvent.layout.width)}
          onScroll={({ nativeEvent }) => plot.onScroll(nativeEvent)}
          style={styles.scroll}
        >
          <View {...plot.gestures} style={[ownPinch, { width: unit * labels.length }]}>
            <View pointerEvents="none" style={styles.drawing}>
              {[part - 1, part, part + 1, part + 2].map(at => {
                const first = at * perPart;
                if (first < 0 || first >= labels.length) return null;
                const end = Math.min(labels.length, first + perPart);
                return (
                  <View key={at} style={[styles.part, { left: first * unit }]}>
                    <Canvas
                      x={first * unit}
                      width={(end - first) * unit}
                      height={HEIGHT}
                      shapes={draw(frame, first, end, touched)}
                    />
                  </View>
                );
              })}
              <View style={styles.zero} />
            </View>
            <Labels
              labels={labels}
              first={(part - 1) * perPart}
              end={(part + 3) * perPart}
              unit={unit}
              isTurned={isTurned}
              chosen={touched?.label}
            />
            {place && (
              <Bubble
                lines={isReadable(labels, touched.label, unit, isTurned) ? lines : [label, ...lines]}
                x={place.at * unit}
                y={toY(place.value)}
                from={range.from * unit}
                to={range.to * unit}
              />
            )}
          </View>
        </ScrollView>
      </Stepped>
      {labels.length > inView && <ZoomButtons {...plot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.label },
  scroll: { flex: 1 },
  drawing: { height: HEIGHT },
  part: { position: 'absolute', top: 0 },
  zero: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 1.5,
    backgroundColor: theme.colorNeutral40,
  },
});
