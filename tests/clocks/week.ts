import type { ClockType } from '@/state';
import { employeeShift, planOn } from '../../dev/service/company/shifts';
import type { Random } from './random';

const HOUR = 3_600_000;
const ZONE_MS = 7 * HOUR;

/** From which hour to which, for each time at work. */
const days: readonly (readonly (readonly [from: number, to: number])[])[] = [
  [],
  [[8, 17]],
  [[8, 17]],
  [[17, 22]],
  [[22, 30]],
  [
    [7, 12],
    [17, 22],
  ],
];

/** Works in two shops. Only the first one plans shifts. */
export const worker = { user_id: 5003, branch_id: 13 };

/** Somebody comes, or leaves, and remembers to clock. */
export interface Visit {
  readonly type: ClockType;
  readonly at: number;
  readonly shift: string;
  readonly shop: number;
}

/** The shifts of somebody's week, and when they really come and go. Some days they work without a shift. */
export function planWeek(start: number, random: Random) {
  const { below, chance, pick } = random;
  const shifts: ReturnType<typeof employeeShift>[] = [];
  const visits: Visit[] = [];
  let rested = 0;
  for (let day = 0; day < 7; day++) {
    const shop = chance(0.9) ? 1 : 2;
    const isPlanned = shop === 1 && chance(0.85);
    for (const [from, to] of pick(...days)) {
      if (24 * day + from < rested) continue;
      rested = 24 * day + to + 4;
      const date = new Date(start + ZONE_MS + 24 * HOUR * day).toISOString().slice(0, 10);
      const kind = { shift_id: 1, shift_key: '', name: `${from}-${to}`, from: 60 * from, to: 60 * to };
      const shift = employeeShift(worker, planOn(date, kind), 900_000 + 100 * day + from);
      if (isPlanned) shifts.push(shift);
      const at = (hour: number, early: number, late: number) =>
        start + (24 * day + hour - early) * HOUR + below((early + late) * HOUR);
      const remembers = () => chance(0.88);
      const id = isPlanned ? shift.id : 'on_call';
      if (remembers()) visits.push({ type: 'clock_in', at: at(from, 0.3, 0.3), shift: id, shop });
      if (remembers())
        visits.push({ type: 'clock_out', at: at(to, 0.3, chance(0.2) ? 2.5 : 0.3), shift: id, shop });
    }
  }
  return { shifts, visits };
}
