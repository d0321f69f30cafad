import type { HttpReply } from '@/platform/http.types';

interface Details {
  /** The code with which the service refused, in a reply with status 200. */
  readonly error_code?: number;
  /** The refusal's words as received, or the status text as a list of one. */
  readonly data?: unknown;
  /** The reply, when its status was not 200. */
  readonly response?: HttpReply;
  /** The user has seen an alert about it. */
  readonly isTold?: boolean;
}

/** How a call fails that was answered. One that was not fails with the platform's own error. */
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
