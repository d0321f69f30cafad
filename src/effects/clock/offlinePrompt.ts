import { Platform } from 'react-native';
import { call } from 'typed-redux-saga';
import { loadScreen } from '@/platform/navigation';
import { loadSnapshots } from '@/platform/snapshot';
import { ask } from '@/services/ask';
import { warn } from '@/services/warn';
import type { ClockRequest } from '@/state/clocking';
import { writeOfflineClock } from './offlineEvents';
import { trace } from './trace';
import { findUnanswered } from './unanswered';

/** A browser fetches what it shows for the first time, which without a network would be too late. */
export function prepareOfflineClock() {
  if (Platform.OS !== 'web') return;
  for (const screen of ['OFFLINE_CLOCK', 'CAMERA']) void loadScreen(screen);
  loadSnapshots().catch(warn);
}

interface Wish {
  readonly payload?: ClockRequest;
  /** When the clock was first sent, if no answer came. */
  readonly triedAt?: number;
}

/**
 * Offers to keep the clock on the device until the service can be reached. The offline button doesn't say which clock
 * it is for. Pressed right after a clock without an answer, it means that one: as a new clock it could count as the
 * opposite.
 */
export function* doOfflineTimeSheetWorker(wish: Wish) {
  const { payload = {}, triedAt } = wish.payload?.clock_type ? wish : (findUnanswered() ?? wish);
  if (yield* call(ask<boolean>, 'OFFLINE_CLOCK')) yield* writeOfflineClock(payload, triedAt);
  else trace('offlineDeclined');
}
