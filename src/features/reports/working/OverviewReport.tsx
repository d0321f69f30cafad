/*
 * Loads how the hours of a month or year divide among departments and draws them as a pie with one
 * slice singled out. The filter's period becomes the query, and the answer goes to the chart or,
 * when it has no departments, to the empty state. The singled-out slice is kept as a position in
 * the list, shared by the chart and the line of text above it.
 */
import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Working as Messages } from '@/messages/reports';
import { useRecord } from '@/records/useRecord';
import { writeMinutes } from '@/services/dates/writeMinutes';
import { Card } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { PieChart } from '@/ui/charts/PieChart';
import { toFigure } from '@/ui/charts/settings';
import { useIntl } from '@/ui/intl';
import { EmptyState } from '@/ui/states/EmptyState';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import type { DepartmentHourSlice } from '../endpoints';
import { ReportPage } from '../ReportPage';
import { colorSlices, writePercent } from '../slices';
import { toQuery } from './period';
import { useWorkingFilter } from './useWorkingFilter';
import { WorkingReportFilter } from './WorkingReportFilter';

const colors = [
  '#d35d6e',
  '#efb08c',
  '#f9e0ae',
  '#e4e978',
  '#9ad3bc',
  '#bedcfa',
  '#da9ff9',
  '#d8ac9c',
  '#b088f9',
];
/** The slice that stands out at first. */
const FIRST_CHOSEN = 2;

/**
 * Rendered only for a list that is not empty, though it may well be shorter than FIRST_CHOSEN
 * expects.
 */
function Departments({ departments }: { readonly departments: readonly DepartmentHourSlice[] }) {
  const intl = useIntl();
  const [chosen, setChosen] = useState<number | undefined>(FIRST_CHOSEN);
  const title = intl.formatMessage(Messages.working_hour_of_department);
  // The position may point past the end: with two departments, position 2 finds nothing, and the
  // text above the chart stays blank until a slice is chosen.
  const touched = chosen === undefined ? undefined : departments[chosen];
  // Counted in hours, whereas writeMinutes takes minutes: 2.5 hours go in as 150. Zero is falsy,
  // so a department without hours gets the blank and not "0 h".
  const hours = toFigure(touched?.realHour);
  const series = {
    name: title,
    color: '',
    colors: colorSlices(departments.length, colors),
    values: departments.map(({ value }) => toFigure(value)),
  };
  return (
    <Card>
      <Text look="title" role="heading">
        {title}
      </Text>
      <Fact
        label={touched?.label ?? ''}
        value={hours ? writeMinutes(hours * 60, intl) : ' '}
        bold
        color="active"
      />
      <PieChart
        settings={{
          title,
          labels: departments.map(({ label }) => label ?? ''),
          series: [series],
          write: writePercent,
        }}
        chosen={chosen}
        onChoose={setChosen}
      />
    </Card>
  );
}

/** How the worked hours are shared among the departments. */
export function OverviewReport() {
  const { formatMessage } = useIntl();
  const filter = useWorkingFilter();
  // The scope is left out of the query, which is why the filter below is shown without its scope
  // button.
  const load = useRecord('report/get-timekeeping-hour-pie-chart', toQuery(filter.period));
  return (
    <ReportPage>
      <WorkingReportFilter filter={filter} hasScope={false} />
      <Loaded load={load}>
        {({ department = [] }) =>
          department.length ? (
            <Departments departments={department} />
          ) : (
            <EmptyState emptyLabel={formatMessage(Common.no_data)} />
          )
        }
      </Loaded>
    </ReportPage>
  );
}
