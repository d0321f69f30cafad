import { postRequest } from './restClient';
import { RestError } from './restError';

const isGone = (error: unknown) => error instanceof RestError && error.response?.status === 404;

/**
 * For deletions. What the service no longer knows counts as deleted: the answer to an earlier try was lost, or
 * somebody else was faster. Other failures are left to the caller to tell.
 */
export const unlessGone = (removal: Promise<unknown>): Promise<unknown> =>
  removal.catch(error => {
    if (!isGone(error)) throw error;
  });

export const postRemoval = (path: string, body: object) =>
  unlessGone(postRequest(path, body, { quiet: true }));
