/*
 * Draws line charts of working hours, one for each chosen branch, department or employee, or a
 * single one for the company if nobody is chosen. `toSubjects` turns the filter's scope into
 * subjects with a name and a query. `HourCharts` loads and draws the first and then renders itself
 * for the rest.
 */
import { Working as Messages } from '@/messages/reports';
import { useRecord } from '@/records/useRecord';
import { readPage } from '@/services/rest/restClient';
import type { Id } from '@/state';
import { chosenOf, type FilterSelection } from '@/subjects/filters/kinds';
import { Card } from '@/ui/cards/Card';
import { LineChart } from '@/ui/charts/LineChart';
import { toFigure } from '@/ui/charts/settings';
import { useIntl } from '@/ui/intl';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import { ReportPage } from '../ReportPage';
import { latestOf, type ReportPeriod, toLabels, toQuery, writePeriod } from './period';
import { useWorkingFilter } from './useWorkingFilter';
import { WorkingReportFilter } from './WorkingReportFilter';

/**
 * `field` is the key under which each point holds the figure, so it must stay as the service
 * writes it.
 */
const series = [
  { name: Messages.GIOCONG_TIEUCHUAN, field: 'GIO_CONG_TIEU_CHUAN', color: '#0000ff' },
  { name: Messages.GIOCONG_THUCTE, field: 'GIO_CONG_THUC_TE', color: '#008000' },
  { name: Messages.late_hours, field: 'GIO_DI_TRE', color: '#ff0000' },
  { name: Messages.soon_hours, field: 'GIO_VE_SOM', color: '#ffa500' },
];

/** Whom a chart is about: a branch, a department or an employee. */
interface Subject {
  readonly name: string;
  readonly query: Readonly<Record<string, Id>>;
}

/**
 * Pairs each kind of the filter with its query parameter. The order is also that of the charts:
 * branches, departments, employees.
 */
const parameters = [
  ['branch', 'branch_id'],
  ['department', 'department_id'],
  ['employee', 'user_id'],
] as const;

/**
 * A branch with id 13 and the name Đà Nẵng becomes that name with the query `{ branch_id: 13 }`.
 * Entries without an id are skipped, since their query would not narrow anything.
 */
const toSubjects = (scope: FilterSelection): readonly Subject[] =>
  parameters.flatMap(([kind, parameter]) =>
    chosenOf(scope, kind).flatMap(({ id, name }) =>
      id ? [{ name: String(name ?? ''), query: { [parameter]: id } }] : [],
    ),
  );

interface ChartsProps {
  /**
   * The type demands at least one subject, so `HourCharts` can take the first without a test.
   */
  readonly subjects: readonly [Subject, ...Subject[]];
  readonly period: ReportPeriod;
}

/** One chart after the other: the next one loads once this one is there. A retry goes on from where it failed. */
function HourCharts({ subjects: [subject, next, ...others], period }: ChartsProps) {
  const intl = useIntl();
  // A period with a month asks for type `month`, one without for `year`. The subject adds a single
  // id, or nothing for the company.
  const load = useRecord('report/get-timekeeping-hour-line-chart', {
    type: period.month ? 'month' : 'year',
    ...subject.query,
    ...toQuery(period),
  });
  return (
    <>
      <Card>
        <Text look="title" role="heading">
          {subject.name}
        </Text>
        <Loaded load={load}>
          {found => {
            // The number of points sets the number of labels and how far `latest` reaches, so both
            // follow from the reply and not from the calendar alone.
            const { items: points } = readPage(found);
            const settings = {
              title: `${subject.name}, ${writePeriod(period, intl)}`,
              labels: toLabels(points.length, period),
              latest: latestOf(points.length, period),
              series: series.map(({ name, field, color }) => ({
                name: intl.formatMessage(name),
                color,
                values: points.map(point => toFigure(point[field])),
              })),
            };
            return <LineChart hasTotals settings={settings} />;
          }}
        </Loaded>
      </Card>
      {load.data && next && <HourCharts subjects={[next, ...others]} period={period} />}
    </>
  );
}

/** The hours by day or month: planned, worked, and missing at the start or the end. */
export function DetailReport() {
  const { formatMessage } = useIntl();
  const filter = useWorkingFilter();
  // The default applies when nothing is chosen. Its empty query sends no id, and it gives
  // `HourCharts` the one subject that it needs.
  const [first = { name: formatMessage(Messages.company), query: {} }, ...others] = toSubjects(filter.scope);
  return (
    <ReportPage>
      <WorkingReportFilter filter={filter} />
      <HourCharts subjects={[first, ...others]} period={filter.period} />
    </ReportPage>
  );
}
