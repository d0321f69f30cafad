/*
 * Shows the report's three pages as tabs under one title. Only the current tab is held here: the
 * overview and the rank each call useWorkingFilter themselves, so a period chosen in one does not
 * carry over to the other.
 */
import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Working as Messages } from '@/messages/reports';
import type { PropsOf } from '@/services/navigation';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { Tabs } from '@/ui/tabs/Tabs';
import { DetailReport } from './DetailReport';
import { OverviewReport } from './OverviewReport';
import { WorkingRank } from './WorkingRank';

/** The company's hours in a month or a year. */
export default function WorkingReport({ componentId }: PropsOf<'WORKING_REPORT'>) {
  const { formatMessage } = useIntl();
  // These names must match the ids of the tabs below, as the chosen id comes back through setTab.
  const [tab, setTab] = useState<'overview' | 'detail' | 'rank'>('overview');
  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.working_report)}>
      <Tabs
        tabs={[
          { id: 'overview', label: formatMessage(Messages.overview), content: <OverviewReport /> },
          { id: 'detail', label: formatMessage(Common.detail), content: <DetailReport /> },
          { id: 'rank', label: formatMessage(Messages.rank), content: <WorkingRank /> },
        ]}
        current={tab}
        onChoose={setTab}
      />
    </ListPage>
  );
}
