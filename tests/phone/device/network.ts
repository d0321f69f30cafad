import type { Server } from 'node:http';
import { createApi } from '../../../dev/service/api';
import type { Fields } from '../../../dev/service/body';
import type { ClockRecord } from '../../../dev/service/company/clocks';
import type { Plan, SentCall } from '../../../dev/service/controls';
import { createRealtime } from '../../../dev/service/realtime';
import { failure, HttpError, type Reply } from '../../../dev/service/reply';
import { toJson } from '../../../dev/service/speech';
import { WebSocket, WebSocketServer } from '../service/ws';
import { readFile } from './disk';
import { tell } from './events';
import { later, report } from './time';

const realtime = createRealtime({} as Server);
const service = createApi((channel, data) => realtime.tell(channel, data));
const ask = (name: string, fields: object = {}) => service.control(name, Object.entries(fields)).body;

/** What the service has received, of one kind. */
export const calls = (wanted: string) =>
  (ask('GET /stand-in/calls') as readonly SentCall[]).filter(({ call }) => call === wanted);
export const clocks = () => ask('GET /stand-in/clocks') as readonly ClockRecord[];
/** Decides how the next call of this kind is answered. */
export const next = (call: string, plan: Omit<Plan, 'call'>) =>
  void ask('POST /stand-in/next', { call, ...plan });

let isOn = true;
const DELAY = 50;

export const connection = () => ({
  type: isOn ? 'wifi' : 'none',
  isConnected: isOn,
  isInternetReachable: isOn,
  isWifiEnabled: true,
  details: isOn ? { ssid: 'Office', bssid: '0a:1b:2c:3d:4e:5f', isConnectionExpensive: false } : null,
});

const sockets = new Map<number, WebSocket>();

/** Calls that are under way break too. An app that doesn't run learns nothing of it. */
export function setNetwork(on: boolean, isRunning = true) {
  isOn = on;
  if (!isOn) for (const socket of [...sockets.values()]) socket.close();
  if (isRunning) tell('netInfo.networkStatusDidChange', connection());
}

interface Part {
  readonly fieldName: string;
  readonly string?: string;
  readonly uri?: string;
  readonly name?: string;
  readonly type?: string;
}
interface Body {
  readonly string?: string;
  readonly formData?: readonly Part[];
}

const readPart = ({ fieldName, string, uri, name, type }: Part) =>
  [fieldName, uri ? { name, type, size: readFile(uri).length } : string] as const;

function readFields({ string, formData }: Body): Fields {
  if (formData) return formData.map(readPart);
  const value: unknown = string ? JSON.parse(string) : {};
  return value instanceof Object && !Array.isArray(value) ? Object.entries(value) : [['', value]];
}

function parseAddress(url: string) {
  const [, host = '', path = '/', search = ''] = /^\w+:\/\/([^/?]+)([^?#]*)\??([^#]*)/.exec(url) ?? [];
  const decode = (text: string) => decodeURIComponent(text.replaceAll('+', ' '));
  const pairs = search.split('&').map(pair => pair.split('=').map(decode));
  return { host, path: decode(path), query: search ? Object.fromEntries(pairs) : {} };
}

type Headers = readonly (readonly [name: string, value: string])[];

async function answer(method: string, url: string, headers: Headers, body: Body) {
  const { host, path, query } = parseAddress(url);
  const sent = Object.fromEntries(headers.map(([name, value]) => [name.toLowerCase(), value]));
  const fields = readFields(body);
  const reply = await service
    .answer({ method, path, query, headers: { host, ...sent }, fields })
    .catch((error): Reply => {
      if (!(error instanceof HttpError)) report(error);
      return failure(error instanceof HttpError ? error.status : 500);
    });
  if (!reply) throw new Error('unexpected end of stream');
  return {
    status: reply.status,
    text: typeof reply.body === 'string' ? reply.body : toJson(reply.body, false),
  };
}

const blobs = new Map<string, string>();
let lastBlob = 0;
function toBlob(text: string) {
  const blobId = `reply-${++lastBlob}`;
  blobs.set(blobId, text);
  return { blobId, offset: 0, size: text.length };
}

/** Replies are read once. Phones see by themselves when nobody needs them any more. */
export function takeBlob(blobId: string) {
  const text = blobs.get(blobId);
  blobs.delete(blobId);
  return text;
}

const aborted = new Set<number>();

function transmit(id: number, method: string, url: string, headers: Headers, body: Body, type: string) {
  const end = (error: string | null) => tell('didCompleteNetworkResponse', [id, error, false]);
  const arrive = (deliver: () => void) =>
    void later(() => {
      if (aborted.has(id)) return;
      if (isOn) deliver();
      else end('Software caused connection abort');
    }, DELAY);
  if (!isOn) return void later(() => end('Unable to resolve host'));
  answer(method, url, headers, body).then(
    ({ status, text }) =>
      arrive(() => {
        tell('didReceiveNetworkResponse', [id, status, { 'Content-Type': 'application/json' }, url]);
        tell('didReceiveNetworkData', [id, type === 'blob' ? toBlob(text) : text]);
        end(null);
      }),
    error => arrive(() => end(String(error))),
  );
}

interface IosCall {
  readonly method: string;
  readonly url: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly data: Body;
  readonly responseType: string;
}
let lastId = 0;

/** React Native's own network, whose calls differ between the systems. */
export const networking = {
  sendRequest:
    PLATFORM === 'android'
      ? (method: string, url: string, id: number, headers: Headers, body: Body, type: string) =>
          transmit(id, method, url, headers, body, type)
      : ({ method, url, headers, data, responseType }: IosCall, tellId: (id: number) => void) => {
          tellId(++lastId);
          transmit(lastId, method, url, Object.entries(headers), data, responseType);
        },
  abortRequest: (id: number) => void aborted.add(id),
};

export const webSockets = {
  connect(url: string, _: unknown, __: unknown, id: number) {
    const socket = new WebSocket(
      text =>
        void later(
          () => sockets.has(id) && tell('websocketMessage', { id, type: 'text', data: text }),
          DELAY,
        ),
      () => sockets.delete(id) && tell('websocketClosed', { id, code: 1006, reason: '' }),
    );
    later(() => {
      if (!isOn || !WebSocketServer.accept(url, socket))
        return tell('websocketFailed', { id, message: 'Nobody answers' });
      sockets.set(id, socket);
      tell('websocketOpen', { id, protocol: '' });
    }, DELAY);
  },
  send: (text: string, id: number) => sockets.get(id)?.emit('message', text),
  close: (_: number, __: string, id: number) => sockets.get(id)?.close(),
};
