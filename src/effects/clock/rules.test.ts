import { toServerTime } from '@/services/dates';
import type { ClockStatus } from '@/state';
import {
  decide,
  decideNow,
  type Entry,
  findRefusal,
  findUnanswered,
  isLeft,
  isOutdone,
  isUpToDate,
} from './rules';

const [MINUTE, HOUR] = [60_000, 3_600_000];
const NOW = Date.parse('2027-03-01T12:00:00+07:00');
const owner = { user_id: '5001', shop_id: '1', date: '01/03/2027', time: '' };
const image = { name: 'photo.jpg', mime: 'image/jpeg' };

/** A clock-in of five minutes ago. */
const entry = (state: Entry['state'], more: Partial<Entry> = {}): Entry => ({
  id: state,
  ...owner,
  state,
  at: NOW - 5 * MINUTE,
  status: 'clock_in',
  last: { id: 1 },
  ...more,
});
const waiting = entry('waiting', { image });
const sent = entry('sent');
const kept = entry('sent', { image });
const refused = (minutes: number, isFinal = false, count = 10) =>
  entry('waiting', { image, failure: { count, isFinal, at: NOW - minutes * MINUTE, words: 'No' } });

const at = (hours: number) => toServerTime(new Date(NOW + hours * HOUR));
const log = (id: number, more = {}): ClockStatus => ({
  timekeeper_log: { id, clock_type: 'clock_in', ...more },
});
const forgotten = (since: number) =>
  ({ need_system_auto_clockout: 1, ...log(1, { time: at(since) }) }) as const;
const leaving = entry('waiting', { image, status: 'clock_out' });

test.each<[string, readonly Entry[], ClockStatus | null | undefined, string]>([
  ['nothing', [], undefined, 'rest'],
  [
    'one that is recorded, one that failed and one that is being made',
    [entry('recorded'), entry('failed'), entry('noted')],
    undefined,
    'rest',
  ],
  ['one that waits', [waiting], undefined, 'ask for the status'],
  ['one without an answer', [sent], undefined, 'ask for the status'],
  ['one that waits, when the service can’t tell', [waiting], null, 'send one of'],
  ['one that was refused', [refused(5)], undefined, 'rest'],
  ['one without an answer, when the service can’t tell', [sent], null, 'rest'],
  ['the same, and another waits', [waiting, sent], null, 'settle failed'],
  ['the same with a photo', [kept, waiting], null, 'send one of'],
  ['a new record', [sent], log(2), 'settle recorded'],
  ['a new record of today', [sent], log(2, { time: at(0) }), 'settle recorded'],
  ['a new record of yesterday', [sent], log(2, { time: at(-20) }), 'settle failed'],
  ['the record from before', [sent], log(1), 'settle failed'],
  [
    'an older record, as the last one was removed',
    [entry('sent', { last: { id: 1, time: at(-2) } })],
    log(0, { time: at(-9) }),
    'settle failed',
  ],
  ['a new record of the other kind', [sent], log(2, { clock_type: 'clock_out' }), 'settle failed'],
  ['a new record made by a camera', [sent], log(2, { device: 'camera' }), 'settle failed'],
  ['no record at all', [sent], {}, 'settle failed'],
  ['a new record, when there is a photo too', [kept], log(2), 'settle recorded'],
  ['the record from before, when there is a photo too', [kept], log(1), 'settle waiting'],
  ['yesterday’s open shift before a clock-in', [waiting], forgotten(-20), 'close a forgotten shift'],
  ['yesterday’s open shift before a clock-out', [leaving], forgotten(-20), 'close a forgotten shift'],
  ['last night’s open shift before a clock-out', [leaving], forgotten(-10), 'send one of'],
  ['an open shift that began after what waits', [waiting], forgotten(1), 'send one of'],
  [
    'an open shift that ends before the next clock-in',
    [waiting, { ...leaving, at: NOW - HOUR }],
    forgotten(-10),
    'send one of',
  ],
])('%s', (_, entries, status, next) => {
  const step = decide(entries, status, NOW);
  expect(step.is === 'settle' ? `settle ${step.state}` : step.is).toBe(next);
});

test.each([
  ['a reason', refused(11 * 60, true, 1), 'No'],
  ['a reason, of yesterday', refused(13 * 60, true, 1), undefined],
  ['the tenth error', refused(9), 'No'],
  ['the tenth error, a while ago', refused(11), undefined],
  ['the ninth error', refused(0, false, 9), undefined],
])('an event is refused after %s', (_, event, words) => expect(findRefusal(event, NOW)).toBe(words));

test.each<[string, readonly Entry[], ClockStatus, string]>([
  ['sent', [entry('recorded'), refused(5)], { clock_type: 'clock_in' }, 'send'],
  ['done, if the service has one already', [waiting], { clock_type: 'clock_out' }, 'done'],
  ['made to wait for those on the device', [waiting], { clock_type: 'clock_in' }, 'wait'],
  ['made to wait for one that may have arrived', [kept], { clock_type: 'clock_in' }, 'wait'],
])('a tap on "Clock in" is %s', (_, entries, status, next) =>
  expect(decideNow('clock_in', entries, status, NOW)).toBe(next),
);

test.each([
  ['unless one has no answer', [sent], 2, false],
  ['unless another tab has clocked since', [entry('recorded')], 1, false],
  ['after a clock', [entry('recorded')], 2, true],
])('home’s status counts, %s', (_, entries, id, expected) =>
  expect(isUpToDate(log(id), entries)).toBe(expected),
);

test.each<[string, readonly Entry[], object]>([
  ['an open one', [entry('noted'), sent], { open: sent }],
  ['one of this morning whose shift is over', [entry('sent', { shift: { id: 1, end_time: at(-1) } })], {}],
  ['a clock-out of two hours ago', [entry('sent', { status: 'clock_out', at: NOW - 2 * HOUR })], {}],
  ['one that was stored since', [waiting, sent], {}],
  ['one that was recorded unseen', [entry('recorded', { id: 'unseen' })], { recorded: { id: 'unseen' } }],
  ['one that was recorded', [entry('recorded')], {}],
])('the offline button means %s', (_, entries, expected) =>
  expect(findUnanswered(entries, ({ id }) => id === 'unseen', NOW)).toMatchObject(expected),
);

test.each<[string, Entry, ClockStatus, boolean]>([
  ['a failure', entry('failed'), {}, true],
  ['a failure just now', entry('failed', { at: NOW }), {}, false],
  ['questions that may still be open', entry('noted'), {}, false],
  ['questions that nobody has answered', entry('noted', { at: NOW - HOUR }), {}, true],
  ['a failure before a clock with another device', entry('failed'), log(2, { time: at(0) }), false],
  [
    'a failure of the morning, before the evening’s clock',
    entry('failed', { at: NOW - 10 * HOUR }),
    log(2, { time: at(0) }),
    true,
  ],
  ['a failure after the last record', entry('failed'), log(1, { time: at(-3) }), true],
  [
    'a clock-out before it was closed',
    entry('failed', { status: 'clock_out' }),
    log(2, { time: at(0), clock_type: 'clock_out', device: 'admin' }),
    true,
  ],
  ['what waits', waiting, {}, false],
])('who comes back is told of %s: %#', (_, left, status, expected) =>
  expect(isLeft(left, NOW) && !isOutdone(left, status)).toBe(expected),
);
