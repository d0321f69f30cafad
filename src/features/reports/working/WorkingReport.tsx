import { Messages as Common } from '@/messages/common';
import { Working as Messages } from '@/messages/reports';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { Tabs } from '../Tabs';
import { DetailReport } from './DetailReport';
import { OverviewReport } from './OverviewReport';
import { WorkingRank } from './WorkingRank';

/** The company's hours in a month or a year. */
export default function WorkingReport({ componentId }: { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const pages = [
    { title: formatMessage(Messages.overview), page: <OverviewReport /> },
    { title: formatMessage(Common.detail), page: <DetailReport /> },
    { title: formatMessage(Messages.rank), page: <WorkingRank /> },
  ];
  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.working_report)}>
      <Tabs pages={pages} />
    </ListPage>
  );
}
