import { putInOrder } from '../../dev/service/clockOrder';
import type { ClockRecord } from '../../dev/service/company/clocks';
import { readTime, TOLERANCE, type Wish } from './person';

const HOUR = 3_600_000;
/** Longer than anybody works. */
const LONGEST_MS = 18 * HOUR;
/** So long after its end, the service may close a shift. */
const GRACE_MS = 3 * HOUR;

interface Conditions {
  /** The service leaves the end of forgotten shifts to the app. */
  readonly isPatient: boolean;
  /** The phone's clock was wrong. Its events don't follow each other, nor what people did: only photos tell. */
  readonly isMisdated: boolean;
  /** Some events were made with another phone. */
  readonly hasPhones: boolean;
}

/** The device of the events that somebody else has entered. */
export const MANAGER = 'manager';

const write = (ms: number) => new Date(ms + 7 * HOUR).toISOString().slice(8, 19);

/** Whether the clock was made with this photo, whatever the phone's time was. */
const isOn = ({ photoAt }: Wish, { time, late }: ClockRecord) =>
  !!late && !!photoAt && Math.abs(readTime(time) - photoAt) < 2_000;

/** Whether it stands at a time at which people were told of it. */
function isTold({ since, until, left }: Wish, { time }: ClockRecord) {
  const ms = readTime(time);
  return ms > since - TOLERANCE && ms < (until ?? left ?? Number.POSITIVE_INFINITY) + TOLERANCE;
}

/** Whether it comes from a late "Retry". */
const isRetried = ({ type, retriedAt = 0 }: Wish, { clock_type, time }: ClockRecord) =>
  type === clock_type && Math.abs(readTime(time) - retriedAt) < TOLERANCE;

/** Finds events that are lost, count twice, or stand at another time or in another shift than people were told. */
function compareEvents(wishes: readonly Wish[], clocks: readonly ClockRecord[]) {
  const faults: string[] = [];
  const free = new Set(clocks.filter(({ closing }) => !closing));
  const helped = new Set(clocks.filter(({ device }) => device === MANAGER).map(one => one.employee_shift_id));
  const unmet: Wish[] = [];
  for (const wish of wishes) {
    const { type, shift, since, until, hasTapped, isOffered, isRepeated, isGivenUp } = wish;
    const own = [...free].filter(clock => {
      const isOther = wishes.some(other => other !== wish && isOn(other, clock));
      return clock.clock_type === type && (isOn(wish, clock) || (isTold(wish, clock) && !isOther));
    });
    // What a manager has removed may still wait on the device, and is sent again.
    const counted = isRepeated || own.some(({ isRemoved }) => isRemoved) ? own : own.slice(0, 1);
    for (const clock of counted) free.delete(clock);
    if (own.length === 0) unmet.push(wish);
    if (until && own.length === 0) faults.push(`LOST: ${type} at ${write(since)}`);
    // Who had forgotten to leave may find that the service has just ended that shift.
    const isEnded =
      shift === 'earlier' && clocks.some(({ closing }) => closing && readTime(closing.since) < since);
    // Nobody has to hear of a tap that failed once a manager has entered the clock.
    const isSettled = isGivenUp || isEnded || helped.has(shift);
    if (hasTapped && !until && !isSettled && own.length === 0)
      faults.push(`SILENT: ${type} at ${write(since)}`);
    if (!hasTapped && own.some(({ device }) => device !== MANAGER))
      faults.push(`UNASKED: ${type} at ${write(since)}`);
    // Who is there already, and doesn't know it, is offered the next one.
    const isThere = counted.some(({ employee_shift_id }) => employee_shift_id === shift);
    if (type === 'clock_in' && isOffered && helped.size === 0 && counted.length > 0 && !isThere)
      faults.push(`SHIFT: not ${shift} at ${write(since)}`);
    if (wish.wrongShift && helped.size === 0 && !isThere)
      faults.push(`SHIFT: offers ${wish.wrongShift} instead of ${shift}`);
  }
  // After somebody's help, the service offers another one.
  for (const clock of free)
    if (!helped.has(clock.employee_shift_id) && !unmet.some(wish => isRetried(wish, clock)))
      faults.push(`NOBODY: ${clock.clock_type} at ${clock.time.slice(8)}`);
  return faults;
}

/** Finds shifts that end too late, or before people have left. */
function compareShifts(
  wishes: readonly Wish[],
  clocks: readonly ClockRecord[],
  { isPatient, hasPhones }: Conditions,
) {
  const isChanged = ({ device, isRemoved }: ClockRecord) => isRemoved || device === MANAGER;
  const changed = new Set(clocks.filter(isChanged).map(one => one.employee_shift_id));
  const happened = putInOrder(clocks.map(clock => ({ ...clock, isRemoved: false })));
  return happened.flatMap((clock, at) => {
    const before = happened[at - 1];
    if (clock.clock_type !== 'clock_out' || before?.clock_type !== 'clock_in') return [];
    if (changed.has(before.employee_shift_id) || changed.has(clock.employee_shift_id)) return [];
    const hours = (readTime(clock.time) - readTime(before.time)) / HOUR;
    const name = clock.closing ? 'closed' : 'clocked out';
    const faults: string[] = [];
    // Only the service could close a shift between two events that come late, or behind one that a manager has begun.
    const isHidden = isPatient && (!!before.late || changed.size > 0);
    if (hours * HOUR > LONGEST_MS && !isHidden)
      faults.push(`LONG: ${before.time.slice(8)}, ${name} ${hours.toFixed(0)} h later`);
    // One phone can't know of what waits on another.
    const isBlind = hasPhones && !!before.late && !clock.late;
    // Who has come twice in a row may end either.
    const since = happened.slice(0, at).findLastIndex(({ clock_type }) => clock_type === 'clock_out') + 1;
    const isOther = happened.slice(since, at).every(one => one.employee_shift_id !== clock.employee_shift_id);
    // Nor can the service know of what it has refused so far.
    const isRepeated = wishes.some(
      wish => wish.isRepeated && wish.type === 'clock_out' && isTold(wish, clock),
    );
    if (isOther && !isBlind && !isRepeated)
      faults.push(
        `SHIFTS: in ${before.employee_shift_id}, ${name} ${clock.employee_shift_id} ${clock.time.slice(8)}`,
      );
    const left = wishes.find(({ since }) => since > readTime(before.time) + TOLERANCE);
    const leftAt = left?.photoAt ?? left?.since ?? 0;
    const isMeant = left?.type === 'clock_out' && leftAt < readTime(clock.time) + GRACE_MS - TOLERANCE;
    const isClosedEarly = isMeant && (left.until || left.since > readTime(clock.closing?.at ?? ''));
    // A manager may have removed it, and left the end to the service.
    const isRemoved = !!left && clocks.some(one => one.isRemoved && isTold(left, one));
    if (clock.closing && isClosedEarly && !isBlind && !isRemoved && !left?.isRepeated)
      faults.push(`UNDER THEM: ${clock.time.slice(8)}, but they left at ${write(left.since)}`);
    return faults;
  });
}

/** What is wrong in one workplace. */
export function compare(wishes: readonly Wish[], clocks: readonly ClockRecord[], conditions: Conditions) {
  if (!conditions.isMisdated)
    return [...compareEvents(wishes, clocks), ...compareShifts(wishes, clocks, conditions)];
  return wishes
    .filter(wish => wish.until && wish.photoAt)
    .filter(wish => !clocks.some(clock => isOn(wish, clock) || isTold(wish, clock)))
    .map(({ type, since }) => `LOST: ${type} at ${write(since)}`);
}
