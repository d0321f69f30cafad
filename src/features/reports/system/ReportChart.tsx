/*
 * Draws the loaded figures of a report as bars or as a pie, or an empty state if there are none.
 * `shapeReport` first turns the reply into settings; the period and units then go both into a note
 * above the chart and into the chart's title.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { NoDataIllustration } from '@/icons/emptyStates';
import { dayjs } from '@/services/dates/dayjs';
import type { Period } from '@/ui/calendar/period';
import { Card } from '@/ui/cards/Card';
import { BarChart } from '@/ui/charts/BarChart';
import { PieChart } from '@/ui/charts/PieChart';
import type { ChartSettings } from '@/ui/charts/settings';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/Text';
import type { ReportChartDescriptor } from '../props';
import { ReportPage } from '../ReportPage';
import { type ReportData, shapeReport } from './shape';

/** The slice that stands out at first. */
const FIRST_CHOSEN = 2;

/**
 * The choice is state of the pie alone: a pie that is mounted anew starts from `FIRST_CHOSEN`
 * again.
 */
function Pie({ settings }: { readonly settings: ChartSettings }) {
  const [chosen, setChosen] = useState<number | undefined>(FIRST_CHOSEN);
  return <PieChart settings={settings} chosen={chosen} onChoose={setChosen} />;
}

/** Within this year without the year. */
function writePeriod([from, to]: Period) {
  // Both ends must lie in the current year. During 2024, 1 to 3 March gives `01.03 - 03.03`, but
  // 30 December 2023 to 2 January 2024 keeps both years. A single day is written once.
  const isThisYear = [from, to].every(day => dayjs().isSame(day, 'year'));
  const [first, last] = [from, to].map(day => dayjs(day).format(isThisYear ? 'DD.MM' : 'DD.MM.YYYY'));
  return first === last ? last : `${first} - ${last}`;
}

interface Props {
  readonly report: ReportChartDescriptor;
  readonly data: ReportData;
  readonly period?: Period;
  /** To which the report is narrowed. */
  readonly units: string;
}

/** What is shown stands above it, so that no figure is read as that of another branch or week. */
export function ReportChart({ report, data, period, units }: Props) {
  // This is only what the descriptor asks for. A reply with both `data1` and `data2` is shaped by
  // day all the same, so `shaped.days` has the last word on whether bars are drawn.
  const isPie = report.chart === 3;
  const shaped = shapeReport(report.title, isPie, data);
  // A chosen period goes before the days found in the data, which may cover less of it.
  const days = period ?? shaped?.days;
  const scope = [days && writePeriod(days), units].filter(Boolean).join(', ');
  const settings = shaped && { ...shaped, title: [report.title, scope].filter(Boolean).join(', ') };
  return (
    <ReportPage>
      <Card style={styles.card}>
        {scope ? <Text look="note">{scope}</Text> : null}
        {!settings && <EmptyState icon={<NoDataIllustration />} />}
        {settings && isPie && !shaped.days && <Pie settings={settings} />}
        {settings && (!isPie || shaped.days) && <BarChart settings={settings} isTurned hasTotals />}
      </Card>
    </ReportPage>
  );
}

const styles = StyleSheet.create({ card: { minHeight: 360 } });
