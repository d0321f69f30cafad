import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/workDays';
import { Form } from '@/platform/files/form';
import { isSame } from '@/records/isSame';
import { addFiles } from '@/services/files/fileParts';
import type { PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { ClockTimeRows } from '@/subjects/requests/ClockTimeRows';
import { type ClockEdit, checkClocks, toClockEdit, toServerClock } from '@/subjects/requests/clockEdit';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { useFiles } from '@/ui/files/useFiles';
import { FormReason } from '@/ui/form/FormReason';
import { useEdits } from '@/ui/form/useEdits';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import type { EditedClocks } from '../props';
import { KnownTimes } from './KnownTimes';

/** Asks for other clock times, and why. Whoever opens the form sends it, and closes it then. */
export default function ClockEditForm({ componentId, workdayInfo, callback }: PropsOf<'WORK_DAY_EDIT'>) {
  const { formatMessage } = useIntl();
  const [opened] = useState(() => ({ clocks: toClockEdit(workdayInfo) }));
  const [isTried, setTried] = useState(false);
  const [text, setText] = useState('');
  const files = useFiles();
  const reason = text.trim();
  const { edits, values, change, errors, check } = useEdits<EditedClocks, keyof ClockEdit | 'reason'>(
    opened,
    ({ clocks }) => ({ ...checkClocks(clocks), reason: !reason }),
  );
  const { clocks } = values;
  const wrong = checkClocks(clocks);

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
    if (isSame(clocks, edits.shown.clocks) && !isTried)
      return showBriefMessage(formatMessage(Messages.pls_select_new_time));
    setTried(true);
    return callback(toForm, componentId, edits);
  }

  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(Common.workdayedit)}
      buttons={[{ label: formatMessage(Common.send), onPress }]}
    >
      <KnownTimes shift={workdayInfo} />
      <ClockTimeRows
        shift={workdayInfo}
        clocks={clocks}
        errors={errors}
        onChange={part => change({ clocks: { ...clocks, ...part } })}
      />
      <FormReason value={text} error={errors.reason} onChangeText={setText} />
      <DocumentPicker label={formatMessage(Common.documents)} files={files} />
    </FormPage>
  );
}
