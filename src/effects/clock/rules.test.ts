import { toServerTime } from '@/services/dates';
import type { ClockStatus } from '@/state';
import { decide, decideNow, type Entry, findRefusal, isUpToDate } from './rules';
import { findUnanswered, reviewTries } from './tries';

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
const old = entry('sent', { at: NOW - 73 * HOUR });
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
  ['the same, and another waits', [waiting, sent], null, 'rest'],
  ['one of days ago, when the service still can’t tell', [old], null, 'settle unknown'],
  ['the same with a photo', [kept, waiting], null, 'rest'],
  ['the same with a photo, of days ago', [{ ...old, image }], null, 'settle waiting'],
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
  [
    'a record of hours later, when there is a photo too',
    [{ ...kept, at: NOW - 3 * HOUR }],
    log(2, { time: at(0) }),
    'settle waiting',
  ],
  ['the record from before, when there is a photo too', [kept], log(1), 'settle waiting'],
  ['yesterday’s open shift before a clock-in', [waiting], forgotten(-16), 'close a forgotten shift'],
  ['yesterday’s open shift before a clock-out', [leaving], forgotten(-20), 'close a forgotten shift'],
  ['one that the service leaves open', [waiting], log(1, { time: at(-20) }), 'send one of'],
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

const there: ClockStatus = { ...log(2, { employee_shift_id: 7 }), clock_type: 'clock_out' };

test.each<[string, readonly Entry[], ClockStatus, string, string?]>([
  ['sent', [entry('recorded'), refused(5)], { clock_type: 'clock_in' }, 'send'],
  ['done, if the service has one already', [waiting], there, 'done'],
  ['done, if the service has one for its shift', [], there, 'done', '7'],
  [
    'done, if the service has one without a shift',
    [],
    { ...log(2), clock_type: 'clock_out' },
    'done',
    'on_call',
  ],
  ['done, if the service has one, and nothing comes next', [], { ...there, clock_type: '' }, 'done'],
  ['sent, if nobody knows what comes next', [], { clock_type: '' }, 'send'],
  ['sent, if yesterday’s shift is still open', [], { ...there, ...forgotten(-20) }, 'send'],
  ['sent, if the service has one for another shift', [], there, 'send', '8'],
  ['made to wait for those on the device', [waiting], { clock_type: 'clock_in' }, 'wait'],
  ['made to wait for one that may have arrived', [kept], { clock_type: 'clock_in' }, 'wait'],
])('a tap on "Clock in" is %s', (...[, entries, status, next, id]) =>
  expect(decideNow({ status: 'clock_in' }, entries, status, NOW, id ? { id } : undefined)).toBe(next),
);

const left = { id: 1, clock_type: 'clock_out' };

test.each<[string, object, ClockStatus['timekeeper_log'], string]>([
  ['is sent', left, left, 'send'],
  ['is done, if people have come and left elsewhere since', left, { ...left, id: 3 }, 'done'],
  [
    'is sent, if yesterday’s shift was closed since',
    { id: 1, clock_type: 'clock_in' },
    { ...left, id: 2 },
    'send',
  ],
  [
    'is sent, if a manager has removed the last records',
    { ...left, time: at(-1) },
    { ...left, id: 0, time: at(-9) },
    'send',
  ],
])('a clock-in that is tried again %s', (_, last, timekeeper_log, next) =>
  expect(
    decideNow({ status: 'clock_in', last } as Entry, [], { clock_type: 'clock_in', timekeeper_log }, NOW),
  ).toBe(next),
);

test.each([
  ['unless one has no answer', [sent], 2, false],
  ['unless another tab has clocked since', [entry('recorded')], 1, false],
  ['after a clock', [entry('recorded')], 2, true],
])('home’s status counts, %s', (_, entries, id, expected) =>
  expect(isUpToDate(log(id), entries)).toBe(expected),
);

test.each([
  ['an open one', [entry('noted'), sent], 'open'],
  ['no clock-in whose shift is over', [entry('sent', { shift: { id: 1, end_time: at(-1) } })], ''],
  ['no clock-in of nine hours ago', [entry('sent', { at: NOW - 9 * HOUR })], ''],
  ['no clock-out of two hours ago', [entry('sent', { status: 'clock_out', at: NOW - 2 * HOUR })], ''],
  ['none that was stored since', [waiting, sent], ''],
  ['none that is stored itself', [kept], ''],
  ['one that was recorded unseen', [entry('recorded', { id: 'unseen' })], 'recorded'],
  ['one that home doesn’t show yet', [entry('recorded', { last: { id: 2 } })], 'recorded'],
  ['none that was seen', [entry('recorded')], ''],
])('the offline button means %s', (_, entries, expected) => {
  const found = findUnanswered(entries, NOW, { id: 'unseen' }, { ...log(2), clock_type: 'clock_out' });
  expect(Object.keys(found).join()).toBe(expected);
});

test.each<[string, Partial<Entry>, string]>([
  ['the one that was just recorded', {}, 'recorded'],
  ['another shift', { shift: { id: 8 } }, ''],
  ['what comes next', { status: 'clock_out' }, ''],
])('a tap from before home has gone on means %s', (_, more, expected) => {
  const recorded = entry('recorded', { at: NOW - MINUTE, shift: { id: 7 } });
  const tapped = entry('noted', { at: NOW, ...more });
  const found = findUnanswered([tapped, recorded], NOW, tapped, { ...log(2), clock_type: 'clock_out' });
  expect(Object.keys(found).join()).toBe(expected);
});

const later = entry('failed', { id: 'later', at: NOW - 3 * MINUTE });

test.each<[string, readonly Entry[], ClockStatus, string]>([
  ['a failure is told', [entry('failed')], {}, 'failed'],
  ['a failure just now is not', [entry('failed', { at: NOW })], {}, ''],
  ['what nobody knows is told', [entry('unknown')], {}, 'unknown'],
  ['questions may still be open', [entry('noted')], {}, ''],
  ['questions that nobody has answered are told', [entry('noted', { at: NOW - HOUR })], {}, 'noted'],
  [
    'a clock with another device has settled it',
    [entry('failed')],
    log(2, { time: at(0) }),
    'settled failed',
  ],
  [
    'a later clock has settled a tap that didn’t say which one it was',
    [entry('failed', { status: undefined })],
    log(2, { time: at(0) }),
    'settled failed',
  ],
  [
    'so has one that arrived just before',
    [entry('failed', { status: undefined })],
    log(2, { time: at(-0.1) }),
    'settled failed',
  ],
  ['an earlier one has not', [entry('failed', { status: undefined })], log(2, { time: at(-0.5) }), 'failed'],
  [
    'the evening’s clock has not settled the morning’s',
    [entry('failed', { at: NOW - 10 * HOUR })],
    log(2, { time: at(0) }),
    'failed',
  ],
  ['an older record has not', [entry('failed')], log(1, { time: at(-3) }), 'failed'],
  [
    'nor has somebody who has closed the shift',
    [entry('failed', { status: 'clock_out' })],
    log(2, { time: at(0), clock_type: 'clock_out', device: 'admin' }),
    'failed',
  ],
  ['of several tries, only the last is told', [later, entry('failed')], {}, 'later settled failed'],
  [
    'a try of the other kind is another',
    [{ ...later, status: 'clock_out' }, entry('failed')],
    {},
    'later failed',
  ],
  ['so is one of hours before', [later, entry('failed', { at: NOW - 3 * HOUR })], {}, 'later failed'],
  ['what waits is shown', [waiting], {}, ''],
  ['nor is its tap told', [{ ...waiting, at: NOW }, entry('failed')], {}, 'settled failed'],
])('who comes back: %s', (_, entries, status, expected) => {
  const { untold, settled } = reviewTries(entries, status, NOW);
  const ids = [...untold.map(({ id }) => id), ...settled.map(({ id }) => `settled ${id}`)];
  expect(ids.join(' ')).toBe(expected);
});
