import { EmptyEventsIllustration } from '@/icons/schedule';
import { Messages as Account } from '@/messages/accounttab';
import { useRecord } from '@/records/useRecord';
import type { PropsOf } from '@/services/navigation';
import { readPage } from '@/services/rest/restClient';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { Loaded } from '@/ui/states/Loaded';
import { hasWidget, Widget } from './Widget';

/** The charts of a dashboard, or those that are pinned to it. */
export default function Dashboard({ componentId, source, ...props }: PropsOf<'MY_REPORT_VIEW'>) {
  const { formatMessage } = useIntl();
  const { customized_dashboard_id, in_dashboard, params } = props;
  const bundle_id = params?.group_id ?? 0;
  const charts = useRecord(
    in_dashboard ? 'dashboard-report/pin-charts' : 'customized-chart/list-customized-chart',
    { customized_dashboard_id, bundle_id, source },
  );
  const groupable = useRecord('customized-chart/get-groupable-field', { bundle_id, source });
  return (
    <CardPage componentId={componentId} title={formatMessage(Account.tab_report)}>
      <Loaded load={charts}>
        {found => {
          const shown = readPage(found).items.filter(hasWidget);
          if (!shown.length) return <EmptyState icon={<EmptyEventsIllustration />} />;
          return shown.map(chart => (
            <Widget
              key={chart.id}
              chart={chart}
              source={source}
              measures={groupable.data?.measure ?? []}
              group={params?.group_id}
            />
          ));
        }}
      </Loaded>
    </CardPage>
  );
}
