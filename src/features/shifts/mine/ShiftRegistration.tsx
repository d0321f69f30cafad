/*
 * Shows two tabs, one for the weeks of regular shifts and one for those of open shifts, and keeps
 * the current tab in its own state.
 */
import { useState } from 'react';
import { Messages } from '@/messages/shifts';
import type { PropsOf } from '@/services/navigation';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { Tabs } from '@/ui/tabs/Tabs';
import { OpenShiftWeeks } from './OpenShiftWeeks';
import { RegularShiftWeeks } from './RegularShiftWeeks';

/** Where employees choose the shifts that they will work. */
export default function ShiftRegistration({ componentId, initTab }: PropsOf<'TAB_REGISTER_SHIFT'>) {
  const { formatMessage } = useIntl();
  // Just the number 1 starts on the open shifts; a missing initTab gives the regular ones.
  // useState reads it on the first render alone.
  const [current, setCurrent] = useState<'regular' | 'open'>(initTab === 1 ? 'open' : 'regular');
  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.register_shift)}>
      <Tabs
        current={current}
        onChoose={setCurrent}
        tabs={[
          { id: 'regular', label: formatMessage(Messages.regular_shift), content: <RegularShiftWeeks /> },
          { id: 'open', label: formatMessage(Messages.open_shift), content: <OpenShiftWeeks /> },
        ]}
      />
    </ListPage>
  );
}
