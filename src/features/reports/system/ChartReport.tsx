import { IconTabCalendar } from '@/icons/controls';
import { IconFilter } from '@/icons/lists';
import { Messages as Calendar } from '@/messages/calendar';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/reports';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { Loaded } from '@/ui/states/Loaded';
import { useRecord } from '@/ui/useRecord';
import type { ChartReportProps } from '../props';
import { Tabs } from '../Tabs';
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
export default function ChartReport({
  componentId,
  chart,
}: ChartReportProps & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const filter = useReportFilter();
  const part = { chart, filter };
  const pages = [
    ...(chart.api ? [{ title: formatMessage(Messages.chart_report), page: <Chart {...part} /> }] : []),
    ...(chart.apiList ? [{ title: formatMessage(Messages.list), page: <List {...part} /> }] : []),
  ];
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
      <Tabs pages={pages} />
    </ListPage>
  );
}
