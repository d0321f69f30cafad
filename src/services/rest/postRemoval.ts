import type { BodyOf, Path } from './endpoints';
import { postRequest } from './restClient';
import { isGone, isUnclear, markRepeatable } from './restError';

/**
 * For deletions. What the service no longer knows counts as deleted: the answer to an earlier try was lost, or
 * somebody else was faster. Other failures are left to the caller to tell.
 */
export const unlessGone = <T>(call: Promise<T>): Promise<T | undefined> =>
  call.catch(error => {
    if (!isGone(error)) throw error;
    return undefined;
  });

/** A second try does no harm, and tells whether the first one has arrived. */
export function postRemoval<P extends Path<'POST'>>(path: P, body: BodyOf<'POST', P>) {
  const post = () => postRequest(path, body, { quiet: true });
  const again = (error: unknown) => {
    if (!isUnclear(error)) throw error;
    return post();
  };
  return unlessGone(post().catch(again)).catch(error => {
    throw markRepeatable(error);
  });
}
