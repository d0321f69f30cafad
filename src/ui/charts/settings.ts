import { numberWithCommas } from '@/services/words/numbers';

interface ChartSeries {
  readonly name: string;
  readonly color: string;
  /** One for each label. */
  readonly values: readonly number[];
  /** If each value has a colour of its own. */
  readonly colors?: readonly string[];
}

/** What any chart shows: each label stands for a group of bars, a point or a slice. */
export interface ChartSettings {
  readonly title: string;
  readonly labels: readonly string[];
  readonly series: readonly ChartSeries[];
  /** For labels that are times: the one up to which the chart shows at first. */
  readonly latest?: number;
  /** By default two decimals at most. */
  readonly write?: (value: number) => string;
}

export const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);

export const writeValue = ({ write = numberWithCommas }: ChartSettings, value: number) => write(value);

/** Charts can't draw anything that is no number. */
export function toFigure(value: unknown) {
  const figure = typeof value === 'string' ? Number.parseFloat(value) : Number(value);
  return Number.isFinite(figure) ? figure : 0;
}

/** The values at a label, or only that of one series. */
export function tell(settings: ChartSettings, label: number, only?: number): readonly string[] {
  const shown = only === undefined ? settings.series : settings.series.slice(only, only + 1);
  const isNamed = settings.series.length > 1;
  return shown.map(({ name, values }) => {
    const value = writeValue(settings, values[label] ?? 0);
    return isNamed && name ? `${name}: ${value}` : value;
  });
}
