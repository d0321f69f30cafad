import { postRequest } from './restClient';
import { RestError } from './restError';

const isGone = (error: unknown) => error instanceof RestError && error.response?.status === 404;

/**
 * Deletes something. What the service no longer knows counts as deleted: the answer to an earlier try was lost,
 * or somebody else was faster. Other failures are left to the caller to tell.
 */
export const postRemoval = (path: string, body: object): Promise<unknown> =>
  postRequest(path, body, { quiet: true }).catch(error => {
    if (!isGone(error)) throw error;
  });
