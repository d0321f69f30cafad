import { toServerTime } from '@/services/dates';
import type { ClockStatus } from '@/state';
import type { Entry } from '../clock/rules';
import { decideFollowing, type Known } from './trackingRules';

const [MINUTE, HOUR] = [60_000, 3_600_000];
/** Everybody has come at noon, and it is three. */
const NOW = Date.parse('2027-03-01T15:00:00+07:00');
const at = (hours: number) => toServerTime(new Date(NOW + hours * HOUR));
const came = { id: 2, clock_type: 'clock_in', time: at(-3) } as const;
const left = { id: 3, clock_type: 'clock_out', time: at(-1) } as const;
const shift = { id: 7 };

const working = (more: Partial<ClockStatus> = {}): Partial<Known> => ({
  status: { clock_type: 'clock_out', current_employee_shift: shift, timekeeper_log: came, ...more },
});
const home = working({ clock_type: 'clock_in', timekeeper_log: left });

/** A clock of this phone, by default a clock-out of half an hour ago. */
const entry = (state: Entry['state'], more: Partial<Entry> = {}): Entry => ({
  id: state,
  user_id: '5001',
  shop_id: '1',
  date: '',
  time: '',
  state,
  at: NOW - 30 * MINUTE,
  status: 'clock_out',
  ...more,
});
const failure = { count: 1, at: NOW, words: 'No', isFinal: true };
const told = (...entries: readonly Entry[]) => ({ ...working(), entries });
const half = { is: 'off', end: NOW - 30 * MINUTE };
const data = {};
const unknown = { is: 'off', end: 0 };

test.each<[string, Partial<Known>, object]>([
  ['at work', working(), { is: 'on', shift }],
  ['at work without a scheduled shift', working({ current_employee_shift: { id: 'on_call' } }), unknown],
  ['at work where nobody wants to know', { ...working(), settings: { is_location_tracking: 0 } }, unknown],
  ['of whom nothing is known', { status: {} }, { is: 'paused' }],
  ['whose shift was closed by somebody else', home, { is: 'off', end: NOW - HOUR }],
  ['whose shift is closed, nobody knows when', working({ clock_type: 'clock_in' }), unknown],
  ['who has forgotten to leave', working({ timekeeper_log: { ...came, time: at(-19) } }), unknown],
  ['who had forgotten to leave yesterday', working({ need_system_auto_clockout: 1 }), unknown],

  [
    'who is at home since a clock-out that the journal has forgotten',
    { ...working(), track: { clockIn: came.id, leftAt: NOW - HOUR } },
    { is: 'off', end: NOW - HOUR, leftAt: NOW - HOUR },
  ],
  [
    'who clocks out here after somebody else has closed the shift',
    { ...home, entries: [entry('waiting')] },
    { is: 'off', end: NOW - HOUR },
  ],
  [
    'whose shift was closed, on a phone whose clock is late',
    working({ clock_type: 'clock_in', timekeeper_log: { ...left, time: at(0.1) } }),
    unknown,
  ],

  ['who is asked something before the clock-out', told(entry('noted', { at: NOW })), { is: 'paused' }],
  ['who has put the phone away at that question', told(entry('noted')), half],
  ['whose clock-out was refused at once', told(entry('noted', { at: NOW, data })), { is: 'off', end: NOW }],
  ['whose clock-out is on its way', told(entry('sent')), half],
  ['whose clock-out has failed', told(entry('failed')), half],
  ['whose clock-out waits on the phone', told(entry('waiting')), half],
  ['whose clock-out is refused', told(entry('waiting', { failure })), half],
  ['whose clock-out has just arrived', told(entry('recorded')), half],

  [
    'who has clocked in here after a clock-out that is refused',
    told(entry('recorded', { status: 'clock_in' }), entry('waiting', { failure, at: NOW - HOUR })),
    { is: 'on', shift },
  ],
  [
    'who has clocked in elsewhere after a clock-out that is refused',
    { ...told(entry('waiting', { failure, at: NOW - 20 * HOUR })), track: { clockIn: 1 } },
    { is: 'on', shift },
  ],
  [
    'who has clocked in elsewhere after a clock-out that arrived',
    { ...working({ timekeeper_log: { ...came, id: 4, time: at(-0.1) } }), entries: [entry('recorded')] },
    { is: 'on', shift },
  ],
  [
    'whose phone is hours late, and who has left',
    told(entry('failed', { at: NOW - 9 * HOUR })),
    { is: 'off', end: NOW - 9 * HOUR },
  ],
  [
    'who tries to clock in after a clock-out that waits',
    told(entry('sent', { status: 'clock_in' }), entry('waiting')),
    half,
  ],
])('somebody %s', (_, known, following) => {
  const settings = { is_location_tracking: 1 };
  expect(
    decideFollowing({ settings, entries: [], track: { clockIn: came.id }, ...known } as Known, NOW),
  ).toMatchObject(following);
});
