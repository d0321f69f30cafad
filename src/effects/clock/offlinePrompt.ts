import { Platform } from 'react-native';
import { call, put } from 'typed-redux-saga';
import { loadScreen } from '@/platform/navigation';
import { readServerTime } from '@/services/dates';
import { ask } from '@/services/notices/ask';
import { getStore } from '@/services/store';
import { actions, type ClockType, selectors } from '@/state';
import { type ClockRequest, opposite } from '@/state/clocking';
import { chooseShift, enterShift, personalShift } from './enterShift';
import { listEntries } from './journal';
import { findOffer, type Offer } from './offeredShifts';
import { writeOfflineClock } from './offlineEvents';
import { type Entry, HOUR, isWaiting, isWithin } from './rules';
import { showRecorded } from './shown';
import { deliverAll } from './sync';
import { findTap, type Tap } from './tap';
import { trace } from './trace';
import { findUnanswered } from './tries';
import { isClocking, startClocking } from './underWay';

/** Loads the screens in advance, because a browser can't fetch them without a network. */
export function prepareOfflineClock() {
  if (Platform.OS !== 'web') return;
  for (const screen of ['OFFLINE_CLOCK', 'CAMERA']) void loadScreen(screen);
}

/** Few work for so long, with all breaks. */
const LONG_SHIFT_MS = 13 * HOUR;
/** Few stay for so long after the end of their shift. */
const LONG_OVERTIME_MS = 6 * HOUR;

/**
 * The offline button doesn't say which event it is for. After one without an answer, it probably means that one again.
 * If the last clock-in was long ago, not even a tap on "Clock out" tells: people forget that, and come to the next shift.
 */
function guess({ clock_type: tapped }: ClockRequest = {}, entries: readonly Entry[], open?: Entry) {
  // Some time after coming, people may want to leave.
  const isOld = open && !isWithin(HOUR, Date.now(), open.at);
  if (isOld && !tapped) return;
  const latest = entries.find(entry => isWaiting(entry, Date.now()));
  const status = selectors.getClockInOutStatus(getStore().getState()) ?? {};
  const { clock_type, timekeeper_log: last, current_employee_shift } = status;
  const following = latest?.status ? opposite[latest.status] : clock_type || undefined;
  const next = tapped ?? open?.status ?? following;
  const since = latest?.at ?? (last?.time && readServerTime(last.time).valueOf());
  const { end_time } = (latest ? latest.shift : current_employee_shift) ?? {};
  const isLong = !!since && !isWithin(LONG_SHIFT_MS, Date.now(), since);
  const isOver = !!end_time && Date.now() > readServerTime(end_time).valueOf() + LONG_OVERTIME_MS;
  return next === 'clock_out' && (isLong || isOver) ? undefined : next;
}

/** Finds the shift for a clock-in; undefined if the user gives up. */
async function enter(clock_type: ClockType, offer: Offer, tap: Tap): Promise<ClockRequest | undefined> {
  if (clock_type === 'clock_out') return { clock_type };
  const [first, ...others] = offer.employee_shifts ?? [];
  if (!first) return personalShift;
  const answer = others.length ? await chooseShift(offer, tap) : { choice: first };
  return answer?.choice && enterShift(answer.choice, tap);
}

/** Offers to store the event on the device until the service can be reached. The user says which event it is. */
function* offer(payload: ClockRequest | undefined, tap: Tap) {
  const entries = yield* call(listEntries);
  const status = selectors.getClockInOutStatus(getStore().getState());
  const tapped = { ...tap.entry, shift: payload?.shift?.shift };
  const { recorded, open } = findUnanswered(entries, Date.now(), tapped, status);
  if (recorded) return showRecorded(recorded);
  const offered = yield* call(findOffer);
  const [first, ...others] = offered.employee_shifts ?? [];
  /** What was already asked, while the event was to be sent at once. */
  const sent = open && {
    clock_type: open.status,
    shift: open.shift && { shift: open.shift },
    note: open.data?.reason as string | undefined,
  };
  const prepared = (type: ClockType) => [payload, sent].find(one => one?.clock_type === type);
  const question = {
    clock_type: guess(payload, entries, open),
    repeated: open?.status,
    choice: (prepared('clock_in') ?? { shift: others.length ? undefined : first }).shift,
  };
  // If the app ends at the question, nobody has to hear that this tap has failed once the earlier one has arrived.
  if (open && question.clock_type === open.status) void tap.become({ status: open.status });
  // The phone may have slept since the tap.
  if (tap.isOver()) return void tap.tellOver();
  const chosen = yield* call(() =>
    tap.ask(longestMs => ask<ClockType>('OFFLINE_CLOCK', question, longestMs)),
  );
  if (!chosen) return trace('offlineDeclined');
  // What was sent before stays what it was.
  if (tap.entry.state === 'noted') void tap.become({ status: chosen });
  const clock = prepared(chosen) ?? (yield* call(enter, chosen, offered, tap));
  if (!clock) return;
  const repeated = chosen === question.repeated ? open : undefined;
  yield* writeOfflineClock(clock, tap, repeated);
}

export function* doOfflineTimeSheetWorker({ payload }: { readonly payload?: ClockRequest }) {
  if (isClocking()) return;
  const end = startClocking();
  const tap = findTap(payload);
  try {
    yield* offer(payload, tap);
    void tap.end();
  } finally {
    end();
  }
  // The network may have come back in the meantime.
  const { isDone } = yield* call(deliverAll);
  if (isDone) yield* put(actions.fetchClockedShiftStatusRequest({ isInitial: true }));
}
