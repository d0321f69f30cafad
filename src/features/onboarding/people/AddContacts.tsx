/*
 * Lists the contacts handed over in data and lets one button send them all through useContactRun,
 * whose results, keyed by contact id, decide what each row shows. Send stands at the top until the
 * run is finished, then Done takes its place. A finished run that is still incomplete adds Retry
 * at the foot, and pulling the list down starts run as well.
 */
import { ActivityIndicator } from 'react-native';
import { IconSelectedCheck, IconWarningRed } from '@/icons/records';
import { Messages as Common } from '@/messages/common';
import { Messages as Staff } from '@/messages/employees';
import { Messages } from '@/messages/invitations';
import type { ContactEntry } from '@/services/device/contacts';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { LongList } from '@/ui/lists/LongList';
import { PullToReload } from '@/ui/lists/PullToReload';
import { ListPage } from '@/ui/pages/ListPage';
import { useUnsaved } from '@/ui/useUnsaved';
import { PersonRow } from './PersonRow';
import { useContactRun } from './useContactRun';

interface RowProps {
  readonly contact: ContactEntry;
  readonly result?: ReturnType<typeof useContactRun>['results'][string];
}

function ContactCreationRow({ contact: { name, infos }, result }: RowProps) {
  const { formatMessage } = useIntl();
  const size = { width: 20, height: 20 };
  // A result is undefined, one of the strings 'running' and 'added', or an object with an error.
  // Just the object carries a text, so error is also what makes the row pressable.
  const error = typeof result === 'object' ? result.error : undefined;
  const mark = {
    running: <ActivityIndicator color={theme.colorPrimary} />,
    added: <IconSelectedCheck {...size} />,
  };
  // Ends as false while nothing is known or the contact is still running, and the row then gets no
  // extra line.
  const state = error ? Messages.contact_failed : result === 'added' && Messages.contact_added;
  return (
    <PersonRow
      name={name}
      infos={[...infos.map(({ value }) => value), state ? formatMessage(state) : undefined]}
      right={typeof result === 'string' ? mark[result] : result && <IconWarningRed {...size} />}
      onPress={error ? () => showBriefMessage(error) : undefined}
    />
  );
}

/** Makes employees of the picked contacts, and shows for each whether that has worked. */
export default function AddContacts({
  componentId,
  data,
  tabEmployeeId,
}: PropsOf<'ADD_FROM_CONTACT_SCREEN'>) {
  const { formatMessage } = useIntl();
  const { results, isFinished, isIncomplete, busy, run } = useContactRun(componentId, data);
  // Ties the warning about unsaved work to the run, so it covers contacts that were refused as
  // well as those not yet sent.
  useUnsaved(isIncomplete);
  const send = { label: formatMessage(Common.send), onPress: () => void run() };
  const done = {
    label: formatMessage(Common.done),
    disabled: busy,
    // Goes back to the screen whose id came in as tabEmployeeId, past the contact picker, instead
    // of one step back.
    onPress: () => gotoRoute('POP_TO', { componentId: tabEmployeeId }),
  };
  return (
    <ListPage
      componentId={componentId}
      title={formatMessage(Staff.add_employee)}
      buttons={[isFinished ? done : send]}
      foot={
        isFinished &&
        isIncomplete && (
          <AppButton busy={busy} label={formatMessage(Common.retry)} onPress={() => void run()} />
        )
      }
    >
      <LongList
        rows={data}
        keyOf={({ id }) => id}
        renderRow={contact => <ContactCreationRow contact={contact} result={results[contact.id]} />}
        refreshControl={<PullToReload isLoading={busy} reload={() => void run()} />}
      />
    </ListPage>
  );
}
