/*
 * Draws one chart of a dashboard as a card that loads its own figures. Widget puts the title and
 * an error boundary around Figures, which builds the query from the chart, loads the series and
 * picks a drawing by the chart's type. The drawings only reshape what they are given, with the
 * help of barData and tableData, and hold no figures themselves.
 */
import { type ReactNode, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { Messages as Lists } from '@/messages/lists';
import { Dashboards as Messages } from '@/messages/reports';
import type { Id } from '@/state';
import { theme } from '@/theme';
import { Card } from '@/ui/cards/Card';
import { BarChart } from '@/ui/charts/BarChart';
import { readColor } from '@/ui/charts/colors';
import { Figure } from '@/ui/charts/Figure';
import { PieChart } from '@/ui/charts/PieChart';
import { useIntl } from '@/ui/intl';
import { DataTable } from '@/ui/lists/DataTable';
import { ErrorBoundary } from '@/ui/states/ErrorBoundary';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Text } from '@/ui/Text';
import { toBarChart, toPieChart } from './barData';
import { toChartQuery } from './chartQuery';
import { getMeasureName } from './measures';
import type { ChartReportData, CustomizedChart, MeasureOption } from './records';
import { type TableRow, toTableRows } from './tableData';
import { useChartData } from './useChartData';

interface DrawingProps {
  readonly chart: CustomizedChart;
  /**
   * One entry for each series; Figures draws only when there is at least one.
   */
  readonly items: ChartReportData;
  /** What the dashboard is about, and what can be measured of it. */
  readonly source: string;
  readonly measures: readonly MeasureOption[];
}

/**
 * Shows the total of the first series. A total of 0 is written as "0", as only a missing one
 * becomes empty text.
 */
const NumberWidget = ({ chart, items: [first] }: DrawingProps) => (
  <Figure
    value={String(first?.total ?? '')}
    label={first?.title}
    color={readColor(chart.color) ?? theme.colorSecondary}
  />
);

function BarChartWidget({ chart, items }: DrawingProps) {
  const settings = toBarChart(chart, items);
  const isSeveral = items.length > 1;
  // Number comes first because the text "0" would be true by itself. A single series has nothing
  // to stack, whatever the setting says.
  const isStacked = isSeveral && Boolean(Number(chart.configs?.is_stacked));
  // Labels count as crowded from the eleventh on, and only where a category has a single bar or
  // stack: 12 labels with two unstacked series leave isTurned off.
  return (
    <BarChart
      settings={settings}
      isStacked={isStacked}
      isHorizontal={Number(chart.configs?.is_horizontal) === 1}
      isTurned={settings.labels.length > 10 && (isStacked || !isSeveral)}
      hasLegend={isSeveral}
    />
  );
}

function PieChartWidget({ chart, items }: DrawingProps) {
  const { formatMessage } = useIntl();
  const [chosen, setChosen] = useState<number>();
  const settings = toPieChart(chart, items, formatMessage(Messages.unknown));
  return <PieChart settings={settings} chosen={chosen} onChoose={setChosen} />;
}

function TableWidget({ chart, items, source, measures }: DrawingProps) {
  const { formatMessage } = useIntl();
  const measure = getMeasureName(chart.measure_field, source, measures);
  // The measure is either a title from the service, used as it is, or a message that still has to
  // be put into the user's language.
  const measured = typeof measure === 'string' ? measure : formatMessage(measure);
  // A column for each series. Only a lone series without a name may be called after the measure;
  // with several, the same title would stand above different figures.
  const series = items.map(({ title, name }, index) => ({
    title: title || name || (items.length === 1 ? measured : ''),
    width: 90,
    isNumber: true,
    // The index is the place at which toTableRows has put this series' value, so both must go
    // through the items in the same order.
    read: ({ cells }: TableRow) => cells[index] as string | number | undefined,
  }));
  return (
    <DataTable
      rows={toTableRows(chart, items)}
      columns={[
        { title: formatMessage(Lists.ordinal_number), width: 46, read: (_, at) => at + 1 },
        { title: formatMessage(Lists.name), width: 104, read: ({ name }) => name },
        ...series,
      ]}
    />
  );
}

/**
 * Keyed by the chart's type. A kind added here also passes hasWidget, but its limit and its delay
 * come from tables of their own in chartQuery and useChartData.
 */
const widgets: Readonly<Record<string, (props: DrawingProps) => ReactNode>> = {
  number: NumberWidget,
  bar: BarChartWidget,
  pie: PieChartWidget,
  table: TableWidget,
};

/** Phones don't show every kind of chart. */
export const hasWidget = ({ type = '' }: CustomizedChart) => Object.hasOwn(widgets, type);

interface Props extends Omit<DrawingProps, 'items'> {
  readonly group?: Id;
}

function Figures({ group, ...props }: Props) {
  const { formatMessage } = useIntl();
  const { chart, source } = props;
  const { type = '' } = chart;
  // The query is built anew on each render; useChartData hands on its JSON text, so that equal
  // queries compare as equal.
  const { data, error, retry } = useChartData(type, toChartQuery(chart, source, group));
  const Drawing = widgets[type];
  // The conditions give booleans or undefined rather than a bare length, since React would render
  // a 0 as text.
  return (
    <>
      {error ? <FailedLoad isRow error={error} retry={retry} /> : null}
      {!data && !error && <ActivityIndicator color={theme.colorPrimary} />}
      {data?.length === 0 && <Text look="note">{formatMessage(Messages.no_data_custom_chart)}</Text>}
      {data && data.length > 0 && Drawing && <Drawing {...props} items={data} />}
    </>
  );
}

/** A chart of a dashboard, which loads by itself. One that can't be drawn leaves the others alone. */
export const Widget = (props: Props) => (
  <Card>
    <Text role="heading" look="row" bold color="secondary">
      {props.chart.title}
    </Text>
    <ErrorBoundary fallback={retry => <FailedLoad isRow error={undefined} retry={retry} />}>
      <Figures {...props} />
    </ErrorBoundary>
  </Card>
);
