import { Platform } from 'react-native';
import { call, put } from 'typed-redux-saga';
import { loadScreen } from '@/platform/navigation';
import { ask } from '@/services/notices/ask';
import { getStore } from '@/services/store';
import { actions, type ClockType, selectors } from '@/state';
import { type ClockRequest, opposite } from '@/state/clocking';
import { writeOfflineClock } from './offlineEvents';
import { deliverAll } from './offlineSync';
import { listWaiting } from './ownEvents';
import { closeClock, type SentClock } from './sentClock';
import { findUnanswered } from './settle';
import { showRecorded } from './shownStatus';
import { trace } from './trace';
import { isMaking, isSending, startMaking } from './underWay';

/** Loads the screens in advance, because a browser can't fetch them without a network. */
export function prepareOfflineClock() {
  if (Platform.OS !== 'web') return;
  for (const screen of ['OFFLINE_CLOCK', 'CAMERA']) void loadScreen(screen);
}

/** The offline button doesn't say which event it is for. After one without an answer, it probably means that one again. */
async function guess(open?: SentClock): Promise<ClockRequest> {
  if (open) return open.payload;
  const [latest] = await listWaiting();
  const status = selectors.getClockInOutStatus(getStore().getState());
  return { clock_type: latest?.status ? opposite[latest.status] : status?.clock_type || undefined };
}

/** Offers to store the event on the device until the service can be reached. The user says which event it is. */
function* offer({ payload }: { readonly payload?: ClockRequest }) {
  const { recorded, open } = yield* call(findUnanswered, payload);
  if (recorded) return showRecorded(recorded);
  const { clock_type, ...clock } = payload?.clock_type ? payload : yield* call(guess, open);
  const repeated = open?.payload.clock_type;
  const chosen = yield* call(ask<ClockType>, 'OFFLINE_CLOCK', { clock_type, repeated });
  if (!chosen) return trace('offlineDeclined');
  const isStored = yield* writeOfflineClock(
    { ...(chosen === clock_type && clock), clock_type: chosen },
    chosen === repeated ? open : undefined,
  );
  // From now on, another tap means the next event.
  if (open && isStored && chosen !== repeated) yield* call(closeClock, open, false);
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
