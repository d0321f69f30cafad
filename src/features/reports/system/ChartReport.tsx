import { useState } from 'react';
import { IconTabCalendar } from '@/icons/controls';
import { IconFilter } from '@/icons/lists';
import { Messages as Calendar } from '@/messages/calendar';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/reports';
import type { PropsOf } from '@/services/navigation';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { Loaded } from '@/ui/states/Loaded';
import { Tabs } from '@/ui/tabs/Tabs';
import { useRecord } from '@/ui/useRecord';
import type { ChartReportProps } from '../props';
import { ReportChart } from './ReportChart';
import { type ReportRow, ReportTable } from './ReportTable';
import type { ReportData } from './shape';
import { useReportFilter } from './useReportFilter';

type Filter = ReturnType<typeof useReportFilter>;
interface PartProps extends ChartReportProps {
  readonly filter: Filter;
}

const options = { areListsIndexed: true };

function Chart({ chart, filter }: PartProps) {
  const load = useRecord<ReportData>(chart.api ?? '', filter.query, options);
  return (
    <Loaded load={load}>
      {data => <ReportChart report={chart} data={data} period={filter.period} units={filter.names} />}
    </Loaded>
  );
}

type Rows = readonly ReportRow[];

function List({ chart, filter }: PartProps) {
  const load = useRecord<Rows | { readonly items?: Rows }>(chart.apiList ?? '', filter.query, options);
  return (
    <Loaded load={load}>
      {data => (
        <ReportTable
          type={chart.listType ?? 'age'}
          rows={'items' in data ? (data.items ?? []) : (data as Rows)}
        />
      )}
    </Loaded>
  );
}

/** A report of the system: its chart, the employees behind it, or both. */
export default function ChartReport({ componentId, chart }: PropsOf<'CHART_REPORT'>) {
  const { formatMessage } = useIntl();
  const filter = useReportFilter();
  const [tab, setTab] = useState<'chart' | 'list'>('chart');
  const chartPart = chart.api ? <Chart chart={chart} filter={filter} /> : null;
  const listPart = chart.apiList ? <List chart={chart} filter={filter} /> : null;
  const buttons = [
    { label: formatMessage(Lists.filter), icon: <IconFilter />, onPress: filter.chooseUnits },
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
