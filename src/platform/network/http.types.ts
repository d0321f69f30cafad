import type { Form } from '../files/form';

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
  /** May be empty; callers then show the number. */
  readonly statusText: string;
  text(): Promise<string>;
}

/**
 * Rejects if there is no reply. On every platform, the message then contains "timed out", "Unable to resolve
 * host" or "Network request failed".
 */
export type Send = (request: HttpRequest) => Promise<HttpReply>;
