import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import type { HttpReply } from '@/platform/network/http.types';
import { actions, type PageMeta } from '@/state';
import { showFailure, showSessionExpired } from '../notices/serviceAlerts';
import { isSignedIn } from '../session';
import { getStore } from '../store';
import { parseJson } from './parseJson';
import { RestError } from './restError';

/** The JSON body of every reply. An `error_code` other than 0 means that the service has refused the call. */
export interface ApiResponse<T = unknown> {
  readonly error_code?: number;
  readonly message?: string | readonly string[];
  readonly data: T;
}

/** The `data` of lists that come in pages; the first page is 1. */
export interface PagedList<T> {
  readonly items: readonly T[];
  readonly meta: PageMeta;
}

/** Reads a list that comes either plain or in pages. Whatever else comes counts as an empty one. */
export function readPage<T>(data: unknown): Pick<PagedList<T>, 'items'> & Partial<PagedList<T>> {
  if (Array.isArray(data)) return { items: data };
  const { items, meta } = (data ?? {}) as Partial<PagedList<T>>;
  return { items: Array.isArray(items) ? items : [], meta };
}

interface Call {
  readonly url: string;
  /** The API token held when the call went out. */
  readonly token: string;
  /** Show no alert if the call fails, unless the sign-in has expired. */
  readonly quiet?: boolean;
}

const TOO_LARGE = 'Dung lượng tải lên quá lớn';

/** Returns the body of a successful reply. Otherwise throws, after the user has closed the alert about it. */
export async function readReply<T>(reply: HttpReply, call: Call): Promise<ApiResponse<T>> {
  if (reply.status === 401) throw await unauthorized(reply, call);
  if (reply.status !== 200) throw await failed(reply, call);
  const answer = parseJson(await reply.text()) as ApiResponse<T>;
  if (answer.error_code) throw await refused(answer, call);
  return answer;
}

const hideSpinner = () => getStore().dispatch(actions.hideSpinner());

/** HTTP/2 sends no status text. */
const statusOf = ({ status, statusText }: HttpReply) => statusText || String(status);

const statusError = (reply: HttpReply, isTold: boolean, message = statusOf(reply)) =>
  new RestError(message, { response: reply, data: [statusOf(reply)], isTold });

async function unauthorized(reply: HttpReply, { url, token }: Call) {
  hideSpinner();
  const mustTell = !!token && isSignedIn() && !url.includes('/logout');
  if (mustTell) await showSessionExpired();
  return statusError(reply, mustTell);
}

async function failed(reply: HttpReply, { quiet }: Call) {
  const message = reply.status === 413 ? TOO_LARGE : statusOf(reply);
  if (quiet) return statusError(reply, false, message);
  hideSpinner();
  const intl = getIntl();
  const details = `${intl.formatMessage(Messages.error_info)} ${message} (${reply.status})`;
  await showFailure({
    title: intl.formatMessage(Messages.sorry_somethingwrong),
    content: `${intl.formatMessage(Messages.something_wrong)}\n${details}`,
  });
  return statusError(reply, true);
}

async function refused({ error_code, message: data }: ApiResponse, { quiet }: Call) {
  const message = [data].flat().join('\n') || getIntl().formatMessage(Messages.something_wrong);
  const isGrave = error_code === 400 || error_code === 403;
  if (isGrave) hideSpinner();
  if (isGrave && !quiet) await showFailure({ content: message });
  return new RestError(message, { error_code, data, isTold: isGrave && !quiet });
}
