import { useState } from 'react';
import { Messages } from '@/messages/referral';
import type { PropsOf } from '@/services/navigation';
import { useIntl } from '@/ui/intl';
import { Page } from '@/ui/pages/Page';
import { Tabs } from '@/ui/tabs/Tabs';
import { Introduction } from './Introduction';
import { InvitedPartners } from './InvitedPartners';

/** Recommends the app to other businesses, for a reward. */
export default function Referral({ componentId }: PropsOf<'INTRODUCE_APP_HOXLY'>) {
  const { formatMessage } = useIntl();
  const [current, choose] = useState<'how' | 'partners'>('how');
  return (
    <Page componentId={componentId} title={formatMessage(Messages.introduce_app)}>
      <Tabs
        tabs={[
          { id: 'how', label: formatMessage(Messages.introduce_app), content: <Introduction /> },
          { id: 'partners', label: formatMessage(Messages.invited_partner), content: <InvitedPartners /> },
        ]}
        current={current}
        onChoose={choose}
      />
    </Page>
  );
}
