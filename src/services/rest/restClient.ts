import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { getFileSize } from '@/platform/files/fileSize';
import { Form } from '@/platform/files/form';
import { send } from '@/platform/network/http';
import type { HttpRequest } from '@/platform/network/http.types';
import { selectors } from '@/state';
import { getLocalTimezone } from '../dates/formats';
import { showBriefMessage } from '../notices';
import { getApiToken } from '../session';
import { getStore } from '../store';
import { buildDeviceInfo } from './deviceHeader';
import { EnvironmentConfig } from './environment';
import { type Query, withQuery } from './query';
import { type ApiResponse, readReply } from './restReply';

export { RestError } from './restError';
export { type ApiResponse, type PagedList, readPage } from './restReply';

/** Sent as JSON, or as multipart when it is a `Form`. */
type Body = object | string;

interface Options {
  /** Shows neither alerts nor the no-network notice. An expired sign-in is always reported. */
  readonly quiet?: boolean;
  /** The address that the path continues, by its name in `EnvironmentConfig`. */
  readonly host?: 'API_RAZIDAR_URL' | 'API_DOMAIN' | 'API_URL';
  /** By default 10 seconds to read and 15 to change something, and more for attachments. */
  readonly timeoutMs?: number;
}

export interface ReadOptions extends Options {
  /** Sends each element of a list under a key of its own, `ids[0]`, `ids[1]`, instead of joined by commas. */
  readonly areListsIndexed?: boolean;
}

interface SendOptions extends Options {
  /** The time zone of the times in the body. Defaults to the device's. */
  readonly timezone?: string;
  readonly isUnauthenticated?: boolean;
}

interface Call extends SendOptions {
  readonly method: HttpRequest['method'];
  readonly path: string;
  readonly body?: Body;
}

/** All paths are relative to the REST base URL, unless the call names another `host`. */
export const getRequest = <T>(
  path: string,
  params?: Query,
  { areListsIndexed, ...options }: ReadOptions = {},
) =>
  request<T>({
    method: 'GET',
    path: withQuery(path, params, areListsIndexed),
    ...options,
  }).catch(tellNoNetwork(options));

export const postRequest = <T>(path: string, body: Body = '', options: SendOptions = {}) =>
  request<T>({ method: 'POST', path, body, ...options }).catch(tellNoNetwork(options));

export const unAuthPostRequest = <T>(path: string, body?: Body, options?: SendOptions) =>
  postRequest<T>(path, body, { ...options, isUnauthenticated: true });

export const put = <T>(path: string, body: Body = '', options?: SendOptions) =>
  request<T>({ method: 'PUT', path, body, ...options });

export const deleteRequest = <T>(path: string, body: Body = '', options?: SendOptions) =>
  request<T>({ method: 'DELETE', path, body, ...options });

/** Each 100 kB of attachments gets another second, because phones often send over slow networks. */
async function timeFor(body?: Body) {
  if (body === undefined) return 10_000;
  const parts = body instanceof Form ? body.parts : [];
  const sizes = parts.map(([, value]) =>
    typeof value === 'object' ? getFileSize(value.uri).catch(() => 0) : 0,
  );
  return (await Promise.all(sizes)).reduce((sum, size) => sum + size / 100, 15_000);
}

async function request<T>(call: Call): Promise<ApiResponse<T>> {
  const { method, path, body, host = 'API_RAZIDAR_URL', timezone = getLocalTimezone() } = call;
  const url = EnvironmentConfig[host] + path;
  const token = await getApiToken();
  const { headers, ...content } = encode(body);
  const reply = await send({
    method,
    url,
    ...content,
    timeoutMs: call.timeoutMs ?? (await timeFor(body)),
    headers: {
      ...headers,
      Authorization: `Bearer ${call.isUnauthenticated ? '' : token}`,
      Device: await buildDeviceInfo(),
      LANG: selectors.getLocale(getStore().getState()),
      Timezone: timezone,
      'Cache-Control': 'Private, No-Cache',
      Pragma: 'no-cache',
      Expires: '0',
    },
  });
  return readReply(reply, { url, token, quiet: call.quiet });
}

/** What depends on the kind of body. The platform adds the content type of a form, with its boundary. */
function encode(body?: Body): Pick<HttpRequest, 'headers' | 'body'> {
  if (body === undefined) return { headers: { Accept: 'application/json' } };
  if (body instanceof Form) return { headers: { Accept: 'multipart/form-data', Connection: 'close' }, body };
  const headers = { Accept: 'application/json', 'Content-Type': 'application/json' };
  return { headers, body: JSON.stringify(body) };
}

/** Time-outs are left to the caller, who knows what they mean. */
const tellNoNetwork =
  ({ quiet }: Options) =>
  (error: Error) => {
    if (!quiet && /Unable to resolve host|Network request failed/.test(error.message))
      showBriefMessage(getIntl().formatMessage(Messages.no_network_description));
    throw error;
  };
