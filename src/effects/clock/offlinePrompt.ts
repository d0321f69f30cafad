import { Platform } from 'react-native';
import { call, put } from 'typed-redux-saga';
import { loadScreen } from '@/platform/navigation';
import { ask } from '@/services/notices/ask';
import { actions } from '@/state';
import type { ClockRequest } from '@/state/clocking';
import { writeOfflineClock } from './offlineEvents';
import { deliverAll } from './offlineSync';
import { closeOpenClock } from './openClock';
import { findRepeatable } from './settle';
import { trace } from './trace';
import { isMaking, isSending, whileMaking } from './underWay';

const opposite = { clock_in: 'clock_out', clock_out: 'clock_in' } as const;

/** Loads the screens in advance, because a browser can't fetch them without a network. */
export function prepareOfflineClock() {
  if (Platform.OS !== 'web') return;
  for (const screen of ['OFFLINE_CLOCK', 'CAMERA']) void loadScreen(screen);
}

/** "opposite" if the event that the dialog names is not the one that the user wants to make. */
export type OfflineAnswer = true | 'opposite';

/**
 * Offers to store the event on the device until the service can be reached. The offline button doesn't say
 * which event it is for. After one without an answer, it probably means that one again: the dialog names it,
 * and the user can choose the opposite.
 */
function* offer({ payload = {} }: { readonly payload?: ClockRequest }) {
  const open = yield* call(findRepeatable);
  const { clock_type, ...clock } = payload.clock_type ? payload : (open?.payload ?? payload);
  const isRepeated = !!open && clock_type === open.payload.clock_type;
  const answer = yield* call(ask<OfflineAnswer>, 'OFFLINE_CLOCK', { clock_type, isRepeated });
  if (!answer) return trace('offlineDeclined');
  const isOpposite = answer === 'opposite' && clock_type;
  if (isRepeated && !isOpposite) return yield* writeOfflineClock({ ...clock, clock_type }, open);
  const isStored = yield* writeOfflineClock(isOpposite ? { clock_type: opposite[clock_type] } : payload);
  // From now on, another tap means the next event.
  if (open && isStored) closeOpenClock(open, false);
}

export function* doOfflineTimeSheetWorker(request: { readonly payload?: ClockRequest }) {
  if (isSending() || isMaking()) return;
  yield* whileMaking(offer(request));
  // The network may have come back in the meantime.
  const { left } = yield* call(deliverAll);
  if (left === 0) yield* put(actions.fetchClockedShiftStatusRequest({ isInitial: true }));
}
