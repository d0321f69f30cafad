import type { ChartSettings } from './settings';

/** One bar, or a piece of a stack. It is as long as its value, and as thick as its share of the label's room. */
export interface Bar {
  readonly label: number;
  readonly series: number;
  /** From the start of the chart, in labels. */
  readonly at: number;
  readonly thickness: number;
  /** Where it starts and how long it is, as values. */
  readonly from: number;
  readonly value: number;
  readonly color: string;
}

const BETWEEN_GROUPS = 0.2;
/** Of the room of each bar in a group. */
const FILLED = 0.85;
const SINGLE = 0.4;
/** With more bars than these, a group takes more room, and not less for each. */
const CLOSEST = 8;

/** A little more than four, so that the cut one shows that there are others. */
export const labelsInView = (bars: number) => 4.3 * Math.min(1, CLOSEST / bars);

/** The bars of the labels from `first` up to but not including `end`. */
export function toBars({ labels, series }: ChartSettings, isStacked: boolean, first: number, end: number) {
  const room = (1 - BETWEEN_GROUPS) / series.length;
  const thickness = isStacked || series.length < 2 ? SINGLE : room * FILLED;
  const bars: Bar[] = [];
  for (let label = Math.max(0, first); label < Math.min(end, labels.length); label++) {
    let below = 0;
    series.forEach(({ values, color, colors }, index) => {
      const value = Math.max(0, values[label] ?? 0);
      const beside = isStacked ? 0 : index - (series.length - 1) / 2;
      const at = label + 0.5 + beside * room - thickness / 2;
      const from = isStacked ? below : 0;
      bars.push({ label, series: index, at, thickness, from, value, color: colors?.[label] ?? color });
      below += value;
    });
  }
  return bars;
}

/** The longest bar of a label. */
export function lengthOf({ series }: ChartSettings, isStacked: boolean, label: number) {
  const values = series.map(({ values }) => Math.max(0, values[label] ?? 0));
  return isStacked ? values.reduce((total, value) => total + value, 0) : Math.max(0, ...values);
}
