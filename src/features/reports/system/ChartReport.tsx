/*
 * Shows one report from its descriptor: a chart, the employees behind it, or both under tabs. The
 * filter state is held here and handed to both parts, so one choice of units or days applies to
 * either. Each part sends `filter.query` to its own path and leaves the drawing to `ReportChart`
 * or `ReportTable` once its data is there.
 */
import { useState } from 'react';
import { IconTabCalendar } from '@/icons/controls';
import { Messages as Calendar } from '@/messages/calendar';
import { Messages } from '@/messages/reports';
import { useRecord } from '@/records/useRecord';
import type { PropsOf } from '@/services/navigation';
import { readPage } from '@/services/rest/restClient';
import { filterButton } from '@/ui/bars/barButtons';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { Loaded } from '@/ui/states/Loaded';
import { Tabs } from '@/ui/tabs/Tabs';
import type { ChartPath, ListPath, ReportChartDescriptor } from '../props';
import { ReportChart } from './ReportChart';
import { ReportTable } from './ReportTable';
import { useReportFilter } from './useReportFilter';

type Filter = ReturnType<typeof useReportFilter>;
interface PartProps<P> {
  readonly path: P;
  readonly chart: ReportChartDescriptor;
  readonly filter: Filter;
}

const options = { areListsIndexed: true };

function Chart({ path, chart, filter }: PartProps<ChartPath>) {
  const load = useRecord(path, filter.query, options);
  return (
    <Loaded load={load}>
      {data => <ReportChart report={chart} data={data} period={filter.period} units={filter.units} />}
    </Loaded>
  );
}

/**
 * A descriptor may lack `listType`; the table then shows the `age` column. No period is passed on,
 * so the table names just the units.
 */
function List({ path, chart, filter }: PartProps<ListPath>) {
  const load = useRecord(path, filter.query, options);
  return (
    <Loaded load={load}>
      {data => (
        <ReportTable type={chart.listType ?? 'age'} rows={readPage(data).items} units={filter.units} />
      )}
    </Loaded>
  );
}

/** A report of the system: its chart, the employees behind it, or both. */
export default function ChartReport({ componentId, chart }: PropsOf<'CHART_REPORT'>) {
  const { formatMessage } = useIntl();
  const filter = useReportFilter();
  // Kept outside the parts, so the open tab stays when a new filter makes them load again.
  const [tab, setTab] = useState<'chart' | 'list'>('chart');
  // The paths decide the layout. Birthdays have `apiList` alone and show just the table,
  // qualification has `api` alone and shows just the chart, and age has both and gets tabs.
  const chartPart = chart.api ? <Chart path={chart.api} chart={chart} filter={filter} /> : null;
  const listPart = chart.apiList ? <List path={chart.apiList} chart={chart} filter={filter} /> : null;
  // Units can be chosen for any report, days only where the descriptor sets `filter.day`.
  const buttons = [
    filterButton(filter.chooseUnits, filter.units),
    ...(chart.filter?.day
      ? [
          {
            label: formatMessage(Calendar.select_period),
            icon: <IconTabCalendar />,
            onPress: filter.chooseDays,
          },
        ]
      : []),
  ];
  return (
    <ListPage componentId={componentId} title={chart.title} buttons={buttons}>
      {chartPart && listPart ? (
        <Tabs
          tabs={[
            { id: 'chart', label: formatMessage(Messages.chart_report), content: chartPart },
            { id: 'list', label: formatMessage(Messages.list), content: listPart },
          ]}
          current={tab}
          onChoose={setTab}
        />
      ) : (
        chartPart || listPart
      )}
    </ListPage>
  );
}
