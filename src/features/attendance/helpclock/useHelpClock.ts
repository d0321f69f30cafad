import { Messages as Common } from '@/messages/common';
import { Form } from '@/platform/files/form';
import { toShiftClock } from '@/services/dates/shiftTimes';
import { back, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { changeRecord, readAs } from '@/services/rest/changeRecord';
import type { EmployeeShift, Id } from '@/state';
import { useIntl } from '@/ui/intl';
import { type ClockEdit, toClockEdit } from '@/ui/requests/clockEdit';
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
  const post = (path: HelpPath, toForm: () => Promise<Form>, onAccepted: () => unknown) =>
    submit(async () => postForOther(path, await toForm()), {
      onSent: accepted => accepted && onAccepted(),
    });

  /** The employee, or another manager, may have recorded a time since the list was read. */
  const change = (
    path: 'shift/check-in-out-shift' | 'shift/uncheckin-uncheckout-shift',
    { shift }: HelpedShift,
    changes: Partial<ClockEdit>,
    toForm: (clocks: ClockEdit) => Promise<Form>,
    onAccepted: () => unknown,
  ) => {
    const changing = () =>
      changeRecord({
        shown: toClockEdit(shift),
        changes,
        read: readAs('shift/detail-employee-shift', { id: shift.id }, now =>
          toClockEdit({ ...now, timezone: shift.timezone }),
        ),
        write: async clocks => Boolean(await postForOther(path, await toForm(clocks))),
      });
    return submit(changing, {
      onSent: ({ reply: isAccepted = true }) => isAccepted && onAccepted(),
      isRepeatable: true,
    });
  };
  return {
    busy,
    post,
    /** Records this time, as the service writes it. Without one, the recorded time is removed. */
    tick: (tick: Tick, time = '') =>
      change(
        time ? 'shift/check-in-out-shift' : 'shift/uncheckin-uncheckout-shift',
        tick,
        { [tick.event]: time && toShiftClock(time, tick.shift.timezone) },
        () => toTickForm(tick, time),
        () => tellStored('employeeShift', { ...tick.shift, [`${tick.event}_time`]: time }),
      ),
    /** For the form in which times are corrected. */
    saveFrom:
      (helped: HelpedShift): PropsOf<'WORK_DAY_EDIT'>['callback'] =>
      (toForm, formId, changes) =>
        change(
          'shift/check-in-out-shift',
          helped,
          changes,
          async clocks => toEditForm(await toForm(clocks), helped),
          () => {
            showBriefMessage(formatMessage(Common.Edit_success));
            back(formId);
            tellStored('employeeShift');
          },
        ),
  };
}
