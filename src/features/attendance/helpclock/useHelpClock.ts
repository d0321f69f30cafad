import { Messages as Common } from '@/messages/common';
import { Form } from '@/platform/files/form';
import { back } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import type { EmployeeShift, Id } from '@/state';
import { useIntl } from '@/ui/intl';
import { tellStored } from '@/ui/stored';
import { useSubmit } from '@/ui/useSubmit';
import { type HelpPath, postForOther, readHelper } from './postForOther';

export type ClockEvent = 'checkin' | 'checkout';

export interface HelpedShift {
  readonly shift: EmployeeShift;
  readonly user_id?: Id;
  readonly branch_id?: Id;
}

interface Tick extends HelpedShift {
  readonly event: ClockEvent;
  readonly reason?: string;
}

const idOf = (id?: Id) => id ?? '';

async function toTickForm({ shift, user_id, branch_id, event, reason = '' }: Tick, time?: string) {
  const { network, marks } = await readHelper();
  const change = time
    ? ([
        [`is_${event}`, 1],
        ['working_day', shift.working_day ?? ''],
        [`${event}_time`, time],
      ] as const)
    : ([['type', event]] as const);
  return new Form([
    ['id', shift.id],
    ['branch_id', idOf(branch_id)],
    ['user_id', idOf(user_id)],
    ...network,
    ...marks,
    ...change,
    ['reason', reason],
  ]);
}

/** Adds to the corrected times whose they are. */
async function toEditForm(form: Form, { user_id, branch_id }: HelpedShift) {
  const { network } = await readHelper();
  const own = [
    ['id', form.get('employee_shift_id') ?? ''],
    ['branch_id', idOf(branch_id)],
    ['user_id', idOf(user_id)],
    ['is_checkin', form.get('checkin_time') ? 1 : 0],
    ['is_checkout', form.get('checkout_time') ? 1 : 0],
    ...network,
  ] as const;
  return new Form([...form.parts, ...own]);
}

/** Writes, removes and corrects the clock times of others: one at a time, and told if it fails. */
export function useHelpClock() {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();

  /** Sends whatever the service may refuse until there is a photo. */
  const post = (
    path: HelpPath,
    toForm: () => Promise<Form>,
    onAccepted: () => unknown,
    isRepeatable = false,
  ) =>
    submit(async () => postForOther(path, await toForm()), {
      onSent: accepted => accepted && onAccepted(),
      isRepeatable,
    });
  const tell = ({ shift, event }: Tick, time: string) =>
    tellStored('employeeShift', { ...shift, [`${event}_time`]: time });

  return {
    busy,
    post,
    /** Records this time, as the service writes it. */
    tick: (tick: Tick, time: string) =>
      post(
        'shift/check-in-out-shift',
        () => toTickForm(tick, time),
        () => tell(tick, time),
      ),
    untick: (tick: Tick) =>
      post(
        'shift/uncheckin-uncheckout-shift',
        () => toTickForm(tick),
        () => tell(tick, ''),
      ),
    /** For the form in which times are corrected. The same times can be written twice. */
    saveFrom: (helped: HelpedShift) => (toForm: () => Promise<Form>, formId: string) =>
      post(
        'shift/check-in-out-shift',
        async () => toEditForm(await toForm(), helped),
        () => {
          showBriefMessage(formatMessage(Common.Edit_success));
          back(formId);
          tellStored('employeeShift');
        },
        true,
      ),
  };
}
