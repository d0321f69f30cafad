import type { HttpReply } from '@/platform/network/http.types';

interface Details {
  /** The error code of the service, from a reply with status 200. */
  readonly error_code?: number;
  /** The error message as the service sent it, or a list that contains only the status text. */
  readonly data?: unknown;
  /** The reply, when its status was not 200. */
  readonly response?: HttpReply;
}

/** The error of a call that was answered. Without an answer, a call fails with the platform's own error. */
export class RestError extends Error implements Details {
  readonly error_code?: number;
  readonly data?: unknown;
  readonly response?: HttpReply;

  constructor(message: string, details: Details) {
    super(message);
    this.name = 'RestError';
    Object.assign(this, details);
  }
}

/** For what is known of an error beside its text. */
function createMark() {
  const marked = new WeakSet<Error>();
  function mark<E extends Error>(error: E) {
    marked.add(error);
    return error;
  }
  return [mark, (error: unknown) => error instanceof Error && marked.has(error)] as const;
}

/** The user has already heard of it, or must not hear because the session is over. */
export const [markTold, isTold] = createMark();

/** The call has changed nothing: it only reads, or never reached the service. */
export const [markHarmless, isHarmless] = createMark();

/** The same change may be sent again: another try finds out what has become of the first. */
export const [markRepeatable, mayRepeat] = createMark();

/** Whether the service doesn't know the record, or no longer. */
export const isGone = (error: unknown) => error instanceof RestError && error.response?.status === 404;

export const isWithoutNetwork = (error: unknown) =>
  error instanceof Error && /Unable to resolve host|Network request failed/.test(error.message);

/** Whether the service may have done what it was asked, although the call has failed. */
export function isUnclear(error: unknown) {
  if (isHarmless(error)) return false;
  if (!(error instanceof RestError)) return true;
  const { status = 400 } = error.response ?? {};
  return status < 400 || status >= 500;
}
