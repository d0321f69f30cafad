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
import { useLatestShift } from '../useLatestShift';
import { KnownTimes } from './KnownTimes';

/** Asks for other clock times, and why. Whoever opens the form sends it, and closes it then. */
export default function ClockEditForm({ componentId, workdayInfo, callback }: PropsOf<'WORK_DAY_EDIT'>) {
  const { formatMessage } = useIntl();
  const { id, working_day = '', timezone } = workdayInfo;
  const latest = useLatestShift(workdayInfo) ?? workdayInfo;
  const [text, setText] = useState('');
  const files = useFiles();
  const reason = text.trim();
  const { edits, values, recorded, change, errors, check } = useEdits(
    toClockEdit({ ...latest, timezone }),
    clocks => ({ ...checkClocks(clocks), reason: !reason }),
  );
  const wrong = checkClocks(values);
  const toTimes = ({ checkin, checkout }: ClockEdit) => ({
    checkin_time: toServerClock(checkin, timezone),
    checkout_time: toServerClock(checkout, timezone),
  });

  async function toForm(times: ClockEdit) {
    const form = new Form([
      ['type', 'employee-shift'],
      ['employee_shift_id', id],
      ['reason', reason],
      ['working_day', working_day],
      ...Object.entries(toTimes(times)),
    ]);
    return addFiles(form, await files.ready(), { list: 'images_name[]' });
  }

  function onPress() {
    const missing = formatMessage(Common.pls_fill_all_required_field);
    if (!check()) return showBriefMessage(typeof wrong.checkout === 'string' ? wrong.checkout : missing);
    // What was sent without an answer may yet be recorded, and can be taken back.
    if (isSame(values, recorded) && !edits.sent?.length)
      return showBriefMessage(formatMessage(Messages.pls_select_new_time));
    return callback(toForm, componentId, edits);
  }

  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(Common.workdayedit)}
      buttons={[{ label: formatMessage(Common.send), onPress }]}
    >
      <KnownTimes shift={{ ...workdayInfo, ...toTimes(recorded) }} />
      <ClockTimeRows shift={workdayInfo} clocks={values} errors={errors} onChange={change} />
      <FormReason value={text} error={errors.reason} onChangeText={setText} />
      <DocumentPicker label={formatMessage(Common.documents)} files={files} />
    </FormPage>
  );
}
