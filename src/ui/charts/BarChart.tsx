import { View } from 'react-native';
import { box, line } from '@/icons/shapes';
import { theme } from '@/theme';
import { type Bar, labelsInView, lengthOf, toBars } from './bars';
import { HorizontalBars } from './HorizontalBars';
import { Legend } from './Legend';
import { type Frame, Plot, type Touched } from './Plot';
import { drawBar } from './patterns';
import type { ChartSettings } from './settings';

interface Props {
  readonly settings: ChartSettings;
  readonly isStacked?: boolean;
  readonly isHorizontal?: boolean;
  readonly isTurned?: boolean;
  readonly hasLegend?: boolean;
  readonly hasTotals?: boolean;
}

const isOf = ({ label, series }: Bar, touched?: Touched) =>
  label === touched?.label && (touched.series === undefined || touched.series === series);

function drawBars({ unit, toY }: Frame, bars: readonly Bar[], touched?: Touched) {
  const areas = bars.map(bar => {
    const y = toY(bar.from + bar.value);
    return { x: bar.at * unit, y, width: bar.thickness * unit, height: toY(bar.from) - y };
  });
  const draw = (bar: Bar, at: number) => {
    const area = areas[at];
    if (!area?.height) return '';
    const { x, y, width, height } = area;
    const mark = isOf(bar, touched) ? line(box(x, y, width, height, 0), theme.colorSecondary, 3) : '';
    return drawBar(area, bar.color, bar.series) + mark;
  };
  return bars.map(draw).join('');
}

/** Groups or stacks of bars. A touch shows their value. */
export function BarChart({ settings, isStacked = false, isHorizontal, hasLegend = true, ...props }: Props) {
  const { labels, series } = settings;
  const isWhole = isStacked || series.length === 1;
  const barsAt = (label: number) => toBars(settings, isStacked, label, label + 1);

  /** The bar beside a touch counts as touched too, as narrow ones are hard to hit. */
  function find(at: number): Touched {
    const label = Math.max(0, Math.floor(at));
    if (isWhole) return { label };
    const distance = ({ at: start, thickness }: Bar) => Math.abs(start + thickness / 2 - at);
    const nearest = barsAt(label).reduce((best, bar) => (distance(bar) < distance(best) ? bar : best));
    return { label, series: nearest.series };
  }

  function locate({ label, series: only }: Touched) {
    const bar = barsAt(label).find(bar => bar.series === only);
    if (!bar) return { at: label + 0.5, value: lengthOf(settings, isStacked, label) };
    return { at: bar.at + bar.thickness / 2, value: bar.value };
  }

  const highest = Math.max(0, ...labels.map((_, label) => lengthOf(settings, isStacked, label)));
  return (
    <View>
      {hasLegend && <Legend settings={settings} mark="bar" hasTotals={props.hasTotals} />}
      {isHorizontal ? (
        <HorizontalBars settings={settings} isStacked={isStacked} highest={highest} />
      ) : (
        <Plot
          settings={settings}
          inView={labelsInView(isStacked ? 1 : series.length)}
          highest={highest}
          isTurned={props.isTurned}
          draw={(frame, first, end, touched) =>
            drawBars(frame, toBars(settings, isStacked, first, end), touched)
          }
          find={find}
          locate={locate}
        />
      )}
    </View>
  );
}
