import type { Form } from './form';

export interface HttpRequest {
  readonly method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  readonly url: string;
  readonly headers: Readonly<Record<string, string>>;
  /** JSON text, or a form whose boundary the platform writes. */
  readonly body?: string | Form;
  readonly timeoutMs: number;
}

export interface HttpReply {
  readonly status: number;
  /** May be empty: callers show the number then. */
  readonly statusText: string;
  text(): Promise<string>;
}

/**
 * Rejects when no reply came, with an error whose message contains one of "timed out",
 * "Unable to resolve host" and "Network request failed", whatever the platform calls it.
 */
export type Send = (request: HttpRequest) => Promise<HttpReply>;
