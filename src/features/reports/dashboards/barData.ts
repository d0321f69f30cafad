/*
 * Turns the series that the service sends into the labels, values and colours that the charts
 * draw. The value of a point stands under the key of the chart's measure, so each conversion reads
 * that key first. Bars take one of two ways, depending on whether there are several series; pies
 * use the first series only.
 */
import { theme } from '@/theme';
import { generateColor, readColor } from '@/ui/charts/colors';
import { type ChartSettings, toFigure } from '@/ui/charts/settings';
import { type ChartReportData, type ChartReportPoint, type CustomizedChart, keyOf } from './records';

/**
 * An empty title gives way to the name, and a point with neither gets an empty label.
 */
const labelOf = ({ title, name }: Pick<ChartReportPoint, 'title' | 'name'>) => String(title || name || '');

/** A single series: a bar for each point, also if two of them have the same id. */
function dataBarChart([series]: ChartReportData, key: string, color: string) {
  const points = series?.data ?? [];
  // Cuts towards zero, so 7.9 becomes 7. Grouped bars and pies keep their decimals.
  const values = points.map(point => Math.trunc(toFigure(point[key])));
  return {
    labels: points.map(labelOf),
    series: [
      {
        name: series ? labelOf(series) : '',
        color,
        values,
        colors: points.map(point => readColor(point.color) ?? color),
      },
    ],
  };
}

/** Several series share their categories, of which each may lack some. */
function dataGroupBarChart(items: ChartReportData, key: string, color: string) {
  // Keyed by the id as text, so that 7 and "7" are one category. The first label seen stays, and
  // the order is that of first appearance: ids 12, 7 and then "7", 5 give 12, 7, 5.
  const labels = new Map<string, string>();
  for (const { data = [] } of items)
    for (const point of data) if (!labels.has(String(point.id))) labels.set(String(point.id), labelOf(point));
  const shades = generateColor(color, items.length);
  const series = items.map((one, at) => {
    // If a series repeats an id, its last value counts.
    const values = new Map(one.data?.map(point => [String(point.id), toFigure(point[key])]));
    return {
      name: labelOf(one),
      color: readColor(one.color) ?? shades[at] ?? color,
      values: [...labels.keys()].map(id => values.get(id) ?? 0),
    };
  });
  // Labels and values both follow the order of the same map, which keeps each value under its own
  // label.
  return { labels: [...labels.values()], series };
}

export function toBarChart(chart: CustomizedChart, items: ChartReportData): ChartSettings {
  const color = readColor(chart.color) ?? theme.colorPrimary;
  // No series at all also goes to dataBarChart, which then gives one empty series.
  const build = items.length > 1 ? dataGroupBarChart : dataBarChart;
  return { title: chart.title ?? '', ...build(items, keyOf(chart.measure_field), color) };
}

/** The first series alone, in shades of the chart's colour. */
export function toPieChart(chart: CustomizedChart, [first]: ChartReportData, unknown: string): ChartSettings {
  const points = first?.data ?? [];
  const key = keyOf(chart.measure_field);
  const color = readColor(chart.color) ?? theme.colorPrimary;
  // Here the name goes before the title, the other way round than for bars.
  return {
    title: chart.title ?? '',
    labels: points.map(({ name, title }) => String(name || title || unknown)),
    series: [
      {
        name: String(first?.name || first?.title || ''),
        color,
        colors: generateColor(color, points.length),
        values: points.map(point => toFigure(point[key])),
      },
    ],
  };
}
