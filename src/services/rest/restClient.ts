import { getFileSize } from '@/platform/files/fileSize';
import { Form } from '@/platform/files/form';
import { send } from '@/platform/network/http';
import type { HttpRequest } from '@/platform/network/http.types';
import { selectors } from '@/state';
import { getLocalTimezone } from '../dates/formats';
import { getConnectionType } from '../device/connection';
import { getApiToken, getSession, renewToken } from '../session';
import { getStore } from '../store';
import { buildDeviceInfo } from './deviceHeader';
import type { BodyOf, Path, QueryOf, ReplyOf } from './endpoints';
import { EnvironmentConfig } from './environment';
import { type Query, withQuery } from './query';
import { isTold, isWithoutNetwork, markHarmless, markTold } from './restError';
import { type ApiResponse, readReply, statusError } from './restReply';
import { tellError } from './tellError';

export { isTold, RestError } from './restError';
export { type ApiResponse, type PagedList, readKnownPage, readPage } from './restReply';

/** Sent as JSON, or as multipart when it is a `Form`. */
type Body = object | string;

interface Options {
  /** Shows neither alerts nor the no-network notice. An expired sign-in is always reported. */
  readonly quiet?: boolean;
  /** The address that the path continues, by its name in `EnvironmentConfig`. */
  readonly host?: 'API_RAZIDAR_URL' | 'API_DOMAIN' | 'API_URL';
  /** By default 10 seconds to read and 15 to change something. Attachments get more. */
  readonly answerMs?: number;
  /** The same for the whole call, whatever is attached. */
  readonly timeoutMs?: number;
}

export interface ReadOptions extends Options {
  /** Sends each element of a list under a key of its own, `ids[0]`, `ids[1]`, instead of joined by commas. */
  readonly areListsIndexed?: boolean;
  /** The service stores something, although it is only asked for something. */
  readonly isWriting?: boolean;
}

interface SendOptions extends Options {
  /** The time zone of the times in the body. Defaults to the device's. */
  readonly timezone?: string;
  readonly isUnauthenticated?: boolean;
}

interface Call extends SendOptions {
  readonly method: HttpRequest['method'];
  readonly isWriting?: boolean;
  readonly path: string;
  readonly body?: Body;
}

/** All paths are relative to the REST base URL, unless the call names another `host`. */
export const getRequest = <P extends Path<'GET'>>(
  path: P,
  query?: QueryOf<P>,
  { areListsIndexed, ...options }: ReadOptions = {},
) =>
  request<ReplyOf<'GET', P>>({
    method: 'GET',
    path: withQuery(path, query as Query, areListsIndexed),
    ...options,
  });

const sendBy =
  <M extends 'POST' | 'PUT' | 'DELETE'>(method: M) =>
  <P extends Path<M>>(path: P, body?: BodyOf<M, P>, options?: SendOptions) =>
    request<ReplyOf<M, P>>({ method, path, body: body ?? '', ...options });

export const postRequest = sendBy('POST');
export const put = sendBy('PUT');
export const deleteRequest = sendBy('DELETE');

export const unAuthPostRequest: typeof postRequest = (path, body, options) =>
  postRequest(path, body, { ...options, isUnauthenticated: true });

async function request<T>(call: Call): Promise<ApiResponse<T>> {
  const { isWriting = call.method !== 'GET' } = call;
  const session = getSession();
  try {
    return await readReply<T>(await exchange(call, session));
  } catch (error) {
    // Whoever uses the app by now has not asked for this.
    if (session !== getSession()) markTold(error as Error);
    if (!isWriting) markHarmless(error as Error);
    throw isTold(error) ? error : await tellError(error as Error, call);
  }
}

/** If the service no longer accepts the token, renews it and sends the call once more. */
async function exchange(call: Call, session: ReturnType<typeof getSession>) {
  const token = call.isUnauthenticated ? '' : await getApiToken();
  const reply = await transmit(call, token);
  const isExpired = reply.status === 401 && token && !call.path.includes('/logout');
  if (!isExpired || session !== getSession()) return reply;
  const isRenewed = await renewToken(token).catch(error => {
    throw markHarmless(error);
  });
  if (isRenewed) return transmit(call, session.apiToken);
  throw markTold(statusError(reply));
}

/** Each 100 kB of attachments gets another second, because phones often send over slow networks. */
async function timeFor({ body, answerMs = body === undefined ? 10_000 : 15_000 }: Call) {
  const parts = body instanceof Form ? body.parts : [];
  const sizes = parts.map(([, value]) =>
    typeof value === 'object' ? getFileSize(value.uri).catch(() => 0) : 0,
  );
  return (await Promise.all(sizes)).reduce((sum, size) => sum + size / 100, answerMs);
}

async function transmit(call: Call, token: string) {
  const { method, path, body, host = 'API_RAZIDAR_URL', timezone = getLocalTimezone() } = call;
  const { headers, ...content } = encode(body);
  const isOffline = () => getConnectionType() === 'none';
  const wasOffline = isOffline();
  const reply = send({
    method,
    url: EnvironmentConfig[host] + path,
    ...content,
    timeoutMs: call.timeoutMs ?? (await timeFor(call)),
    headers: {
      ...headers,
      Authorization: `Bearer ${token}`,
      Device: await buildDeviceInfo(),
      LANG: selectors.getLocale(getStore().getState()),
      Timezone: timezone,
      'Cache-Control': 'Private, No-Cache',
      Pragma: 'no-cache',
      Expires: '0',
    },
  });
  return reply.catch(error => {
    // A phone may be wrong about its network: what has only taken too long may have arrived.
    throw wasOffline && isOffline() && isWithoutNetwork(error) ? markHarmless(error) : error;
  });
}

/** What depends on the kind of body. The platform adds the content type of a form, with its boundary. */
function encode(body?: Body): Pick<HttpRequest, 'headers' | 'body'> {
  if (body === undefined) return { headers: { Accept: 'application/json' } };
  if (body instanceof Form) return { headers: { Accept: 'multipart/form-data', Connection: 'close' }, body };
  const headers = { Accept: 'application/json', 'Content-Type': 'application/json' };
  return { headers, body: JSON.stringify(body) };
}
