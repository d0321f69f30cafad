import { Platform } from 'react-native';
import { call } from 'typed-redux-saga';
import { loadScreen } from '@/platform/navigation';
import { ask } from '@/services/notices/ask';
import type { ClockRequest } from '@/state/clocking';
import { writeOfflineClock } from './offlineEvents';
import { trace } from './trace';
import { findUnanswered } from './unanswered';

/** Loads the screens in advance, because a browser can't fetch them without a network. */
export function prepareOfflineClock() {
  if (Platform.OS !== 'web') return;
  for (const screen of ['OFFLINE_CLOCK', 'CAMERA']) void loadScreen(screen);
}

interface OfflineRequest {
  readonly payload?: ClockRequest;
  /** When the event was first sent, if there was no answer. */
  readonly triedAt?: number;
}

/**
 * Offers to store the event on the device until the service can be reached. The offline button doesn't say
 * which event it is for. Right after one without an answer, it means that one, because a new event could
 * count as the opposite.
 */
export function* doOfflineTimeSheetWorker(request: OfflineRequest) {
  const { payload = {}, triedAt } = request.payload?.clock_type ? request : (findUnanswered() ?? request);
  if (yield* call(ask<boolean>, 'OFFLINE_CLOCK')) yield* writeOfflineClock(payload, triedAt);
  else trace('offlineDeclined');
}
