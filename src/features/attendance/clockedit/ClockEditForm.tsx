import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/workDays';
import { Form } from '@/platform/files/form';
import { addFiles } from '@/services/files/fileParts';
import type { PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { useFiles } from '@/ui/files/useFiles';
import { FormReason } from '@/ui/form/FormReason';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { ClockTimeRows } from '@/ui/requests/ClockTimeRows';
import { type ClockEdit, checkClocks, toClockEdit, toServerClock } from '@/ui/requests/clockEdit';
import { KnownTimes } from './KnownTimes';

/** Asks for other clock times, and why. Whoever opens the form sends it, and closes it then. */
export default function ClockEditForm({ componentId, workdayInfo, callback }: PropsOf<'WORK_DAY_EDIT'>) {
  const { formatMessage } = useIntl();
  const [opened] = useState(() => toClockEdit(workdayInfo));
  const [changes, setChanges] = useState<Partial<ClockEdit>>({});
  const [isTried, setTried] = useState(false);
  const clocks = { ...opened, ...changes };
  const [text, setText] = useState('');
  const files = useFiles();
  const reason = text.trim();
  const isSame = clocks.checkin === opened.checkin && clocks.checkout === opened.checkout;
  const wrong = checkClocks(clocks);
  const { errors, check } = useChecks({ ...wrong, reason: !reason });
  const change = (part: Partial<ClockEdit>) => setChanges(held => ({ ...held, ...part }));

  async function toForm({ checkin, checkout } = clocks) {
    const { id, working_day = '', timezone } = workdayInfo;
    const form = new Form([
      ['type', 'employee-shift'],
      ['employee_shift_id', id],
      ['reason', reason],
      ['working_day', working_day],
      ['checkin_time', toServerClock(checkin, timezone)],
      ['checkout_time', toServerClock(checkout, timezone)],
    ]);
    return addFiles(form, await files.ready(), { list: 'images_name[]' });
  }

  function onPress() {
    const missing = formatMessage(Common.pls_fill_all_required_field);
    if (!check()) return showBriefMessage(typeof wrong.checkout === 'string' ? wrong.checkout : missing);
    // After a lost answer, other times may be recorded.
    if (isSame && !isTried) return showBriefMessage(formatMessage(Messages.pls_select_new_time));
    setTried(true);
    return callback(toForm, componentId, changes);
  }

  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(Common.workdayedit)}
      buttons={[{ label: formatMessage(Common.send), onPress }]}
    >
      <KnownTimes shift={workdayInfo} />
      <ClockTimeRows shift={workdayInfo} clocks={clocks} errors={errors} onChange={change} />
      <FormReason value={text} error={errors.reason} onChangeText={setText} />
      <DocumentPicker label={formatMessage(Common.documents)} files={files} />
    </FormPage>
  );
}
