import { inTurn } from '@/platform/app/inTurn';
import { storage } from '@/platform/storage';
import { readServerTime, toServerTime } from '@/services/dates';
import { toShiftDay } from '@/services/dates/shiftTimes';
import { notify } from '@/services/reporting/crashReporter';
import type { ClockStatus, EmployeeShift, ShiftChoice } from '@/state';
import { attempt } from '../attempt';
import { getOwner } from './journal';

export type Offer = Pick<ClockStatus, 'employee_shifts' | 'is_recommended'>;

function findKey() {
  const owner = getOwner();
  return owner && `OFFERED_SHIFTS_${owner.user_id}_${owner.shop_id}`;
}

async function read(key: string): Promise<Offer> {
  return JSON.parse((await storage.getItem(key)) ?? '{}');
}

function change(next: (kept: Offer) => Offer) {
  const key = findKey();
  if (!key) return;
  const write = async () => storage.setItem(key, JSON.stringify(next(await read(key))));
  void attempt(() => inTurn(key, write));
}

/** Keeps the shifts that the service offers, for clock-ins without a network. It outlives the app. */
export const keepOffer = ({ employee_shifts, is_recommended }: Offer) =>
  change(() => ({ employee_shifts, is_recommended }));

const dayOf = ({ working_day }: EmployeeShift) => working_day?.slice(0, 10);

/** A suggested shift may have the same id on each day, which not all lists tell. */
const isSameShift = (one: EmployeeShift, other: EmployeeShift) =>
  one.id === other.id && (dayOf(one) ?? dayOf(other)) === (dayOf(other) ?? dayOf(one));

/** For a shift that was clocked into. */
export const endOffer = (ended: EmployeeShift) =>
  change(({ employee_shifts = [], is_recommended }) => ({
    employee_shifts: employee_shifts.filter(({ shift }) => !isSameShift(shift, ended)),
    is_recommended,
  }));

const isOpen = ({ shift: { id, end_time } }: ShiftChoice) =>
  id !== 'on_call' && !!end_time && readServerTime(end_time).valueOf() > Date.now();

/** Midnight may have passed since the service has said so. */
function date(choice: ShiftChoice): ShiftChoice {
  const { start_time = '', timezone } = choice.shift;
  const today = toShiftDay(toServerTime(new Date()), timezone);
  return { ...choice, is_yesterday: toShiftDay(start_time, timezone) < today };
}

/** What was last offered, and can still be clocked into. */
export async function findOffer(): Promise<Offer> {
  const key = findKey();
  // It may still be being written.
  const kept = key && (await inTurn(key, () => read(key)).catch(notify));
  const { employee_shifts = [], is_recommended } = kept || {};
  return { employee_shifts: employee_shifts.filter(isOpen).map(date), is_recommended };
}
