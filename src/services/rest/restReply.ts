import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import type { HttpReply } from '@/platform/network/http.types';
import type { PageMeta } from '@/state';
import type { RowOf } from './endpoints';
import { parseJson } from './parseJson';
import { RestError } from './restError';

/** The JSON body of every reply. An `error_code` other than 0 means that the service has refused the call. */
export interface ApiResponse<T = unknown> {
  readonly error_code?: number;
  /** Usually a text or a list of texts; sometimes an object with the texts for each field. */
  readonly message?: unknown;
  readonly data: T;
}

/** The `data` of lists that come in pages; the first page is 1. */
export interface PagedList<T> {
  readonly items: readonly T[];
  readonly meta: PageMeta;
}

type Page<Reply> = PagedList<RowOf<Reply>>;

/** Reads a list that comes either plain or in pages. Whatever else comes counts as an empty one. */
export function readPage<Reply>(data: Reply): Pick<Page<Reply>, 'items'> & Partial<Page<Reply>> {
  if (Array.isArray(data)) return { items: data };
  const { items, meta } = (data ?? {}) as Partial<Page<Reply>>;
  return { items: Array.isArray(items) ? items : [], meta };
}

/** For whoever looks for a row: an answer without a list doesn't say that the row is missing, and is an error. */
export function readKnownPage<Reply>(data: Reply) {
  if (!data) throw new Error('The answer has no list');
  return readPage(data);
}

/** HTTP/2 sends no status text. */
export const statusOf = ({ status, statusText }: HttpReply) => statusText || String(status);

export const statusError = (response: HttpReply) =>
  new RestError(
    response.status === 413 ? getIntl().formatMessage(Messages.upload_too_large) : statusOf(response),
    {
      response,
      data: [statusOf(response)],
    },
  );

export function findTexts(message: unknown): readonly string[] {
  if (typeof message === 'object' && message) return Object.values(message).flatMap(findTexts);
  return message ? [String(message)] : [];
}

/** Returns the body of a successful reply, and throws a `RestError` for any other. */
export async function readReply<T>(reply: HttpReply): Promise<ApiResponse<T>> {
  if (reply.status !== 200) throw statusError(reply);
  const answer = (parseJson(await reply.text()) ?? {}) as ApiResponse<T>;
  const { error_code, message: data } = answer;
  if (!error_code) return answer;
  const message = findTexts(data).join('\n') || getIntl().formatMessage(Messages.something_wrong);
  throw new RestError(message, { error_code, data });
}
