import { RestError } from '@/services/rest/restClient';
import type { TimeSheetData } from '@/state';

type Event = Pick<TimeSheetData, 'id'>;

/** An error without a reason may pass. An event that keeps causing one must not hold up everything else. */
const MAX_FAILURES = 10;

/**
 * The events that the service has answered without taking them. Only in memory: a new start of the app asks
 * again, because the workplace may have changed its mind.
 */
const failures = new Map<string, { readonly count: number; readonly words: string }>();

/** Returns false if the error says nothing about the event, because there was no answer. */
export function noteFailure({ id }: Event, error: unknown) {
  if (!(error instanceof RestError) || error.response?.status === 401) return false;
  // A photo that is too large stays so. Any other status may come from a proxy in between.
  const isFinal = error.error_code || error.response?.status === 413;
  const count = isFinal ? MAX_FAILURES : (failures.get(id)?.count ?? 0) + 1;
  failures.set(id, { count, words: error.message });
  return true;
}

/** Why the service refuses the event, in its own words. */
export function findRefusal({ id }: Event) {
  const failure = failures.get(id);
  return failure && failure.count >= MAX_FAILURES ? failure.words : undefined;
}

/** For when the user asks to send the event again. */
export const forgetFailure = ({ id }: Event) => failures.delete(id);
