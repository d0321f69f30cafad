import { Platform } from 'react-native';
import { call, put } from 'typed-redux-saga';
import { loadScreen } from '@/platform/navigation';
import { readServerTime } from '@/services/dates';
import { type Dayjs, dayjs } from '@/services/dates/dayjs';
import { getLocalTimezone } from '@/services/dates/formats';
import { ask } from '@/services/notices/ask';
import { getStore } from '@/services/store';
import { actions, type ClockType, selectors } from '@/state';
import { type ClockRequest, opposite } from '@/state/clocking';
import { chooseShift, enterShift, personalShift } from './enterShift';
import { findOffer, type Offer } from './offeredShifts';
import { writeOfflineClock } from './offlineEvents';
import { deliverAll } from './offlineSync';
import { listWaiting } from './ownEvents';
import { closeClock, type SentClock } from './sentClock';
import { findUnanswered } from './settle';
import { showRecorded } from './shownStatus';
import { findTap, type Tap } from './tap';
import { trace } from './trace';
import { isMaking, isSending, startMaking } from './underWay';

/** Loads the screens in advance, because a browser can't fetch them without a network. */
export function prepareOfflineClock() {
  if (Platform.OS !== 'web') return;
  for (const screen of ['OFFLINE_CLOCK', 'CAMERA']) void loadScreen(screen);
}

/** Some time after coming, people may want to leave. */
const SURE_MS = 3_600_000;

const writeDay = (time: Dayjs) => time.tz(getLocalTimezone()).format('DD/MM/YYYY');

/**
 * The offline button doesn't say which event it is for. After one without an answer, it probably means that one again.
 * If the last clock-in was on an earlier day, not even a tap on "Clock out" tells: people work at night, and forget to
 * clock out.
 */
async function guess({ clock_type: tapped }: ClockRequest = {}, open?: SentClock) {
  const isOld = open && Math.abs(Date.now() - open.triedAt) > SURE_MS;
  if (isOld && !tapped) return;
  const [latest] = await listWaiting();
  const { clock_type, timekeeper_log: last } = selectors.getClockInOutStatus(getStore().getState()) ?? {};
  const following = latest?.status ? opposite[latest.status] : clock_type || undefined;
  const next = tapped ?? open?.payload.clock_type ?? following;
  const day = latest?.date ?? (last?.time && writeDay(readServerTime(last.time)));
  return next === 'clock_out' && day && day !== writeDay(dayjs()) ? undefined : next;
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
function* offer({ payload }: { readonly payload?: ClockRequest }) {
  const { recorded, open } = yield* call(findUnanswered, payload);
  if (recorded) return showRecorded(recorded);
  const tap = findTap(payload);
  const offered = yield* call(findOffer);
  const [first, ...others] = offered.employee_shifts ?? [];
  /** What was already asked, while the event was to be sent at once. */
  const prepared = (type: ClockType) => [payload, open?.payload].find(one => one?.clock_type === type);
  const question = {
    clock_type: yield* call(guess, payload, open),
    repeated: open?.payload.clock_type,
    choice: (prepared('clock_in') ?? { shift: others.length ? undefined : first }).shift,
  };
  // The phone may have slept since the tap.
  if (tap.isOver()) return tap.tellOver();
  const chosen = yield* call(() =>
    tap.ask(longestMs => ask<ClockType>('OFFLINE_CLOCK', question, longestMs)),
  );
  if (!chosen) return trace('offlineDeclined');
  tap.clock_type = chosen;
  const clock = prepared(chosen) ?? (yield* call(enter, chosen, offered, tap));
  if (!clock) return;
  const repeated = chosen === question.repeated ? open : undefined;
  const isStored = yield* writeOfflineClock(clock, tap, repeated);
  // From now on, another tap means the next event.
  if (open && isStored && !repeated) yield* call(closeClock, open, false);
}

export function* doOfflineTimeSheetWorker(request: { readonly payload?: ClockRequest }) {
  if (isSending() || isMaking()) return;
  const end = startMaking();
  try {
    yield* offer(request);
  } finally {
    end();
  }
  // The network may have come back in the meantime.
  const { left } = yield* call(deliverAll);
  if (left === 0) yield* put(actions.fetchClockedShiftStatusRequest({ isInitial: true }));
}
