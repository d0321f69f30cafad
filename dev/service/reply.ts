import { STATUS_CODES } from 'node:http';

export interface Reply {
  readonly status: number;
  readonly headers?: Readonly<Record<string, string>>;
  /** Texts and bytes are sent as they are, everything else as JSON. */
  readonly body: unknown;
}

/** For routes that answer with more than `data`. */
export class Envelope {
  constructor(readonly fields: object) {}
}

export const success = (data: unknown): Reply => ({
  status: 200,
  body: { error_code: 0, message: '', ...(data instanceof Envelope ? data.fields : { data }) },
});

/** For links that are opened in a browser. */
export const page = (content: string): Reply => ({
  status: 200,
  headers: { 'Content-Type': 'text/html; charset=utf-8' },
  body: `<!doctype html><meta name="viewport" content="width=device-width"><title>Hoxly</title>${content}`,
});

export const failure = (status: number): Reply => ({
  status,
  body: { error_code: status, message: STATUS_CODES[status] ?? '' },
});

/** Ends a request with this status. */
export class HttpError extends Error {
  constructor(readonly status: number) {
    super(STATUS_CODES[status]);
  }
}

/** A call that was understood and refused: status 200 with this `error_code`. */
export class Refusal extends Error {
  constructor(
    readonly error_code: number,
    message: string,
  ) {
    super(message);
  }
}
