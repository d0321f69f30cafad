import type { HttpReply } from '@/platform/network/http.types';

interface Details {
  /** The error code of the service, from a reply with status 200. */
  readonly error_code?: number;
  /** The error message as the service sent it, or a list that contains only the status text. */
  readonly data?: unknown;
  /** The reply, when its status was not 200. */
  readonly response?: HttpReply;
  /** Whether the user has already seen an alert about this error. */
  readonly isTold?: boolean;
}

/** The error of a call that was answered. Without an answer, a call fails with the platform's own error. */
export class RestError extends Error implements Details {
  readonly error_code?: number;
  readonly data?: unknown;
  readonly response?: HttpReply;
  readonly isTold?: boolean;

  constructor(message: string, details: Details) {
    super(message);
    this.name = 'RestError';
    Object.assign(this, details);
  }
}
