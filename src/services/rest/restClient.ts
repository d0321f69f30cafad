import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { Form } from '@/platform/files/form';
import { send } from '@/platform/network/http';
import type { HttpRequest } from '@/platform/network/http.types';
import { selectors } from '@/state';
import { getLocalTimezone } from '../dates/formats';
import { showBriefMessage } from '../notices';
import { getApiToken } from '../session';
import { getStore } from '../store';
import { buildDeviceInfo } from './deviceHeader';
import { type ApiResponse, readReply } from './restReply';

export { RestError } from './restError';
export type { ApiResponse, PagedList } from './restReply';

type QueryValue = string | number | boolean | readonly (string | number)[];
/** The elements of a list are joined by commas. Undefined values are left out. */
type Query = Readonly<Record<string, QueryValue | undefined>>;

/** Sent as JSON, or as multipart when it is a `Form`. */
type Body = object | string;

interface Call {
  readonly method: HttpRequest['method'];
  readonly url: string;
  readonly body?: Body;
  readonly quiet: boolean;
  readonly unauthenticated?: boolean;
  readonly timeoutMs?: number;
  /** The time zone of the times in the body. Defaults to the device's. */
  readonly timezone?: string;
}

/** A quiet call shows neither alerts nor the no-network notice, but an expired sign-in is always reported. */
export const getRequest = <T>(url: string, params?: Query, quiet = false) =>
  request<T>({ method: 'GET', url: withQuery(url, params), quiet, timeoutMs: 10_000 }).catch(
    tellNoNetwork(quiet),
  );

export const postRequest = <T>(
  url: string,
  body: Body = '',
  quiet = false,
  unauthenticated = false,
  timeoutMs?: number,
) => request<T>({ method: 'POST', url, body, quiet, unauthenticated, timeoutMs }).catch(tellNoNetwork(quiet));

/** Quietly reports something that happened while the device was in this time zone. */
export const postFromZone = <T>(timezone: string, url: string, body: Body) =>
  request<T>({ method: 'POST', url, body, quiet: true, timezone });

export const unAuthPostRequest = <T>(url: string, body?: Body, quiet?: boolean) =>
  postRequest<T>(url, body, quiet, true);

export const put = <T>(url: string, body: Body = '', quiet = false) =>
  request<T>({ method: 'PUT', url, body, quiet });

export const deleteRequest = <T>(url: string, body: Body = '', quiet = false) =>
  request<T>({ method: 'DELETE', url, body, quiet });

/** The parameters as text, to be appended to a URL that already has a query. */
export function getParamsFromObj(params?: Query) {
  const pairs = toPairs(params);
  return pairs && `&${pairs}`;
}

function withQuery(url: string, params?: Query) {
  const pairs = toPairs(params);
  return pairs ? `${url}?${pairs}` : url;
}

const toPairs = (params: Query = {}) =>
  Object.entries(params)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
    .join('&');

async function request<T>(call: Call): Promise<ApiResponse<T>> {
  const { method, url, quiet, unauthenticated, timezone = getLocalTimezone() } = call;
  const token = await getApiToken();
  const { headers, ...content } = encode(call);
  const reply = await send({
    method,
    url,
    ...content,
    headers: {
      ...headers,
      Authorization: `Bearer ${unauthenticated ? '' : token}`,
      Device: await buildDeviceInfo(),
      LANG: selectors.getLocale(getStore().getState()),
      Timezone: timezone,
      'Cache-Control': 'Private, No-Cache',
      Pragma: 'no-cache',
      Expires: '0',
    },
  });
  return readReply(reply, { url, token, quiet });
}

/** What depends on the kind of body. The platform adds the content type of a form, with its boundary. */
function encode({ body, timeoutMs = 15_000 }: Call): Pick<HttpRequest, 'headers' | 'body' | 'timeoutMs'> {
  if (body === undefined) return { headers: { Accept: 'application/json' }, timeoutMs };
  if (body instanceof Form)
    return { headers: { Accept: 'multipart/form-data', Connection: 'close' }, body, timeoutMs: 15_000 };
  const headers = { Accept: 'application/json', 'Content-Type': 'application/json' };
  return { headers, body: JSON.stringify(body), timeoutMs };
}

/** Time-outs are left to the caller, who knows what they mean. */
const tellNoNetwork = (quiet: boolean) => (error: Error) => {
  if (!quiet && /Unable to resolve host|Network request failed/.test(error.message))
    showBriefMessage(getIntl().formatMessage(Messages.no_network_description));
  throw error;
};
