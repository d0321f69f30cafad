import { useState } from 'react';
import { Messages } from '@/messages/common';
import { Form } from '@/platform/files/form';
import { changeRecord } from '@/records/changeRecord';
import { checkIsSeen } from '@/records/checkIsSeen';
import { isSame } from '@/records/isSame';
import { readFrom, readPresent } from '@/records/readFrom';
import { tellStored } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import { back, gotoRoute, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { markHarmless, markTold } from '@/services/rest/restError';
import { unlessArrived } from '@/services/rest/unlessArrived';
import type { EmployeeShift, Id } from '@/state';
import { toClockEdit, toServerClock } from '@/subjects/requests/clockEdit';
import { clockFields } from '@/subjects/requests/settleClocks';
import { useIntl } from '@/ui/intl';
import { type HelpPath, postForOther, readHelper } from './postForOther';

export type ClockEvent = 'checkin' | 'checkout';

export interface HelpedShift {
  readonly shift: EmployeeShift;
  readonly user_id?: Id;
  /** The employee's. */
  readonly name?: string;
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

/** Leaving the question for a photo is no failure, but nothing is recorded then. */
async function record(path: HelpPath, form: Form, { name }: HelpedShift) {
  if (!(await postForOther(path, form, name))) throw markTold(markHarmless(new Error('Refused')));
}

const readShift = ({ id }: EmployeeShift) => readFrom('shift/detail-employee-shift', { id });

/**
 * Says that somebody has come or gone, or hasn't. Who has clocked since the list was read knows better when: that time
 * stays. Resolves to the shift as it is then.
 */
async function writeTime(tick: Tick, time: string): Promise<EmployeeShift> {
  const { shift, event } = tick;
  const name = `${event}_time` as const;
  const read = readShift(shift);
  const now = await readPresent(read);
  if (Boolean(now[name]) === Boolean(time)) return now;
  await checkIsSeen({ shown: shift, read: async () => now, toValues: one => one[name] });
  const path = time ? 'shift/check-in-out-shift' : 'shift/uncheckin-uncheckout-shift';
  const sending = record(path, await toTickForm(tick, time), tick);
  await unlessArrived(sending, async () => isSame((await read())?.[name], time));
  return { ...now, [name]: time };
}

/** Writes, removes and corrects the clock times of somebody else: one at a time, and told if it fails. */
export function useHelpClock() {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();
  const [ticked, setTicked] = useState<ClockEvent>();

  const saveFrom =
    (helped: HelpedShift): PropsOf<'WORK_DAY_EDIT'>['callback'] =>
    (toForm, formId, edits) => {
      const { shift, name } = helped;
      const { timezone } = shift;
      const save = () =>
        changeRecord({
          ...edits,
          fields: clockFields(shift, name),
          read: readShift(shift),
          toValues: now => toClockEdit({ ...now, timezone }),
          async write(clocks) {
            await record('shift/check-in-out-shift', await toEditForm(await toForm(clocks), helped), helped);
            return undefined;
          },
        });
      return submit(() => behindSpinner(save()), {
        onSent({ values }) {
          showBriefMessage(formatMessage(Messages.Edit_success));
          back(formId);
          const [checkin_time, checkout_time] = [values.checkin, values.checkout].map(clock =>
            toServerClock(clock, timezone),
          );
          tellStored('employeeShift', { ...shift, checkin_time, checkout_time });
        },
      });
    };

  return {
    busy,
    /** What the tick is about that is being sent. */
    ticking: busy ? ticked : undefined,
    /** Opens the form in which both times are corrected. */
    edit: (helped: HelpedShift) =>
      gotoRoute('WORK_DAY_EDIT', { workdayInfo: helped.shift, callback: saveFrom(helped) }),
    /** Records this time, as the service writes it. Without one, the recorded time is removed. */
    tick(tick: Tick, time = '') {
      setTicked(tick.event);
      return submit(() => writeTime(tick, time), {
        onSent({ checkin_time, checkout_time }) {
          tellStored('employeeShift', { ...tick.shift, checkin_time, checkout_time });
        },
        isRepeatable: true,
      });
    },
  };
}
