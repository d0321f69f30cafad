import { putInOrder } from '../../dev/service/clockOrder';
import type { ClockRecord } from '../../dev/service/company/clocks';
import { readTime, TOLERANCE, type Wish } from './person';

const HOUR = 3_600_000;
/** Longer than anybody works. */
const LONGEST_MS = 18 * HOUR;
/** So long after its end, the service may close a shift. */
const GRACE_MS = 3 * HOUR;

/** The device of the events that somebody else has entered. */
export const MANAGER = 'manager';

const write = (ms: number) => new Date(ms + 7 * HOUR).toISOString().slice(8, 19);

/** Finds events that are lost, count twice, or stand at another time or in another shift than people were told. */
function compareEvents(wishes: readonly Wish[], clocks: readonly ClockRecord[]) {
  const faults: string[] = [];
  const free = new Set(clocks.filter(({ closing }) => !closing));
  for (const { type, shift, since, until, left, photoAt, hasTapped, isOffered, isRepeated } of wishes) {
    const end = until ?? left ?? Number.POSITIVE_INFINITY;
    const own = [...free].filter(({ clock_type, time, late }) => {
      const ms = readTime(time);
      const isTold = ms > since - TOLERANCE && ms < end + TOLERANCE;
      const isOnPhoto = !!late && !!photoAt && Math.abs(ms - photoAt) < 2_000;
      return clock_type === type && (isTold || isOnPhoto);
    });
    // What a manager has removed may still wait on the device, and is sent again.
    const counted = isRepeated || own.some(({ isRemoved }) => isRemoved) ? own : own.slice(0, 1);
    for (const clock of counted) free.delete(clock);
    if (until && own.length === 0) faults.push(`LOST: ${type} at ${write(since)}`);
    if (!hasTapped && own.some(({ device }) => device !== MANAGER))
      faults.push(`UNASKED: ${type} at ${write(since)}`);
    const isElsewhere = counted.some(({ employee_shift_id }) => employee_shift_id !== shift);
    const isTaken = clocks.some(
      ({ device, employee_shift_id }) => device === MANAGER && employee_shift_id === shift,
    );
    if (type === 'clock_in' && isOffered && !isTaken && isElsewhere)
      faults.push(`SHIFT: not ${shift} at ${write(since)}`);
  }
  for (const { clock_type, time, device } of free)
    if (device !== MANAGER) faults.push(`NOBODY: ${clock_type} at ${time.slice(8)}`);
  return faults;
}

/** Finds shifts that end too late, or before people have left. */
function compareShifts(wishes: readonly Wish[], clocks: readonly ClockRecord[], isPatient: boolean) {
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
    if (clock.employee_shift_id !== before.employee_shift_id)
      faults.push(
        `SHIFTS: in ${before.employee_shift_id}, ${name} ${clock.employee_shift_id} ${clock.time.slice(8)}`,
      );
    const left = wishes.find(({ since }) => since > readTime(before.time) + TOLERANCE);
    const isMeant = left?.type === 'clock_out' && left.since < readTime(clock.time) + GRACE_MS - TOLERANCE;
    const isClosedEarly = isMeant && (left.until || left.since > readTime(clock.closing?.at ?? ''));
    if (clock.closing && isClosedEarly)
      faults.push(`UNDER THEM: ${clock.time.slice(8)}, but they left at ${write(left.since)}`);
    return faults;
  });
}

/** What is wrong in one workplace. With a clock that is wrong by hours, events don't even follow each other. */
export function compare(wishes: readonly Wish[], clocks: readonly ClockRecord[], isPatient: boolean) {
  const isWrong = wishes.some(({ photoAt, since }) => photoAt && Math.abs(photoAt - since) > 2 * HOUR);
  return [...compareEvents(wishes, clocks), ...(isWrong ? [] : compareShifts(wishes, clocks, isPatient))];
}
