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

/** Errors of which the user has already heard, or must not hear because the session is over. */
const told = new WeakSet<object>();

export const isTold = (error: unknown) => error instanceof Error && told.has(error);

export function markTold<E extends Error>(error: E) {
  told.add(error);
  return error;
}

/** Whether the service doesn't know the record, or no longer. */
export const isGone = (error: unknown) => error instanceof RestError && error.response?.status === 404;

export const isWithoutNetwork = (error: unknown) =>
  error instanceof Error && /Unable to resolve host|Network request failed/.test(error.message);

/** Errors of calls that have changed nothing: they only read, or never reached the service. */
const harmless = new WeakSet<object>();

export function markHarmless<E extends Error>(error: E) {
  harmless.add(error);
  return error;
}

/** Errors of changes that may be sent again: another try finds out what has become of the first. */
const repeatable = new WeakSet<object>();

export const mayRepeat = (error: unknown) => error instanceof Error && repeatable.has(error);

export function markRepeatable<E extends Error>(error: E) {
  repeatable.add(error);
  return error;
}

/** Whether the service may have done what it was asked, although the call has failed. */
export function isUnclear(error: unknown) {
  if (error instanceof Error && harmless.has(error)) return false;
  if (!(error instanceof RestError)) return true;
  const { status = 400 } = error.response ?? {};
  return status < 400 || status >= 500;
}
