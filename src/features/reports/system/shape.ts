import { dayjs } from '@/services/dates/dayjs';
import { getServerTimezone } from '@/services/dates/formats';
import { presentRows } from '@/state/rows';
import { theme } from '@/theme';
import { getToday } from '@/ui/calendar/period';
import { type ChartSettings, sum, toFigure } from '@/ui/charts/settings';
import { colorSlices, writePercent } from '../slices';

type Pairs = readonly (readonly [time: unknown, value: unknown])[];

/** By day: up to three series of a Unix time and a value. Otherwise the parts of a whole. */
export interface ReportData {
  readonly data1?: Pairs;
  readonly data2?: Pairs;
  readonly data3?: Pairs;
  readonly info?: Readonly<Record<string, string | undefined>>;
  readonly items?: readonly { readonly name?: string; readonly total?: unknown }[];
}

interface ShapedReport extends ChartSettings {
  /** The first and the last day; none for reports that don't count by day. */
  readonly days?: readonly [from: string, to: string];
}

const keys = ['data1', 'data2', 'data3'] as const;
const barColors = [theme.ColorMalachite, theme.ColorWarning, '#0088ff'];
const sliceColors = [
  '#FF6384',
  '#36A2EB',
  '#FFCE56',
  '#d63031',
  '#2d3436',
  '#00b894',
  '#37474F',
  '#1E88E5',
  '#B71C1C',
];

const toDay = (time: unknown) => dayjs.unix(toFigure(time)).tz(getServerTimezone()).format('YYYY-MM-DD');

/** The series are joined by day, because one may lack days that another has. */
function shapeBars(title: string, data: ReportData): ShapedReport | undefined {
  const series = keys.flatMap((key, at) => {
    const pairs = data[key];
    if (!pairs) return [];
    const values = new Map(presentRows(pairs).map(([time, value]) => [toDay(time), toFigure(value)]));
    return [{ name: data.info?.[key] ?? '', color: barColors[at] ?? '', values }];
  });
  const days = [...new Set(series.flatMap(({ values }) => [...values.keys()]))].sort();
  const [from, to] = [days[0], days.at(-1)];
  if (!from || !to) return;
  return {
    title,
    days: [from, to],
    // Up to today, as nobody has worked in the days to come.
    latest: days.filter(day => day <= getToday()).length - 1,
    labels: days.map(day => dayjs(day).format('DD/MM')),
    series: series.map(one => ({ ...one, values: days.map(day => one.values.get(day) ?? 0) })),
  };
}

function shapePie(title: string, { items = [] }: ReportData): ShapedReport | undefined {
  const totals = items.map(({ total }) => Math.max(0, toFigure(total)));
  const all = sum(totals);
  if (!all) return;
  return {
    title,
    labels: items.map(({ name }) => name ?? ''),
    series: [
      {
        name: title,
        color: '',
        colors: colorSlices(items.length, sliceColors),
        values: totals.map(total => (total * 100) / all),
      },
    ],
    write: writePercent,
  };
}

/** What a report draws; undefined if it has nothing to show. */
export const shapeReport = (title: string, isPie: boolean, data: ReportData) =>
  isPie && !(data.data1 && data.data2) ? shapePie(title, data) : shapeBars(title, data);
