import type { Id } from '@/state';
import { withoutRow } from '@/state/rows';
import { type Link, openLink } from './link';
import { type ApiChangeMessage, readChange, type ServerMessage } from './messages';

type Handler = (message: ApiChangeMessage) => void;
type Listener = (message: ApiChangeMessage, data: ApiChangeMessage['data']) => void;

interface Call {
  readonly resolve: (result: unknown) => void;
  readonly reject: (error: Error) => void;
}

let link: Link | undefined;
let lastId = 0;
let apiChannel: string | undefined;
/** Who listens on the user's own channel, whichever that is. */
let apiChangeCbs: readonly Listener[] = [];
let waiting: readonly (() => void)[] = [];
/** Whether the connection has stood before. */
let isKnown = false;
const returnCbs = new Set<() => void>();
const subscriptions = new Map<string, { readonly id: string; readonly handlers: readonly Handler[] }>();
const calls = new Map<string, Call>();

const nextId = () => String(++lastId);

/** Whoever listens twice is told twice, and leaves once. */
const without = <T>(list: readonly T[], one: T) => withoutRow(list, list.indexOf(one));

const subscribeTo = (name: string, id: string) => link?.send({ msg: 'sub', id, name, params: [] });

function resume() {
  for (const [name, { id }] of subscriptions) subscribeTo(name, id);
  const ready = waiting;
  waiting = [];
  for (const run of ready) run();
  if (isKnown) for (const tell of returnCbs) tell();
  isKnown = true;
}

/** Nobody knows whether the server has carried them out. */
function failCalls() {
  for (const { reject } of calls.values()) reject(new Error('The realtime connection was lost'));
  calls.clear();
}

function settle({ id = '', error, result }: ServerMessage) {
  const call = calls.get(id);
  calls.delete(id);
  if (error) call?.reject(new Error(error.reason ?? String(error.error)));
  else call?.resolve(result);
}

function receive(message: ServerMessage) {
  if (message.msg === 'result') settle(message);
  if (message.msg === 'nosub')
    for (const [name, { id }] of subscriptions) if (id === message.id) subscriptions.delete(name);
  if (message.msg !== 'changed') return;
  const change = readChange(message);
  for (const handler of subscriptions.get(change.eventName)?.handlers ?? []) handler(change);
}

function tellApiChange(message: ApiChangeMessage) {
  for (const listener of apiChangeCbs) listener(message, message.data);
}

/** The one realtime connection to the service. Everything but `call` also works before it stands. */
export const hoxlySocket = {
  get isConnected() {
    return link?.isConnected() ?? false;
  },

  /** In place of an earlier connection; the subscriptions stay. */
  connect() {
    link?.close();
    isKnown = false;
    link = openLink({ onConnected: resume, onDisconnected: failCalls, onMessage: receive });
  },

  /** Ends the connection, and forgets who listened. */
  disconnect() {
    link?.close();
    link = undefined;
    apiChannel = undefined;
    apiChangeCbs = [];
    waiting = [];
    subscriptions.clear();
  },

  subscribe(name: string, handler: Handler) {
    const held = subscriptions.get(name);
    const id = held?.id ?? nextId();
    subscriptions.set(name, { id, handlers: [...(held?.handlers ?? []), handler] });
    if (!held) subscribeTo(name, id);
  },

  /** The subscription ends with its last handler. */
  unsubscribe(name: string, handler: Handler) {
    const held = subscriptions.get(name);
    if (!held) return;
    const handlers = without(held.handlers, handler);
    if (handlers.length > 0) return void subscriptions.set(name, { ...held, handlers });
    subscriptions.delete(name);
    link?.send({ msg: 'unsub', id: held.id });
  },

  /** Listens on this user's own channel, and no longer on that of another. */
  registOnApiChange(userId: Id) {
    const name = `${userId}/subscription-api-change`;
    if (name === apiChannel) return;
    if (apiChannel) hoxlySocket.unsubscribe(apiChannel, tellApiChange);
    apiChannel = name;
    hoxlySocket.subscribe(name, tellApiChange);
  },

  onApiChange(listener: Listener) {
    apiChangeCbs = [...apiChangeCbs, listener];
  },

  offApiChange(listener: Listener) {
    apiChangeCbs = without(apiChangeCbs, listener);
  },

  /** Tells whenever a lost connection stands again: what changed meanwhile was told to nobody. Gives the way to leave. */
  onReturn(listener: () => void) {
    returnCbs.add(listener);
    return () => void returnCbs.delete(listener);
  },

  /** Runs it now, or when the connection stands next. */
  waitDdpConnected(run: () => void) {
    if (hoxlySocket.isConnected) run();
    else waiting = [...waiting, run];
  },

  call(method: string, ...params: readonly unknown[]) {
    return new Promise<unknown>((resolve, reject) => {
      const id = nextId();
      calls.set(id, { resolve, reject });
      link?.send({ msg: 'method', id, method, params });
    });
  },
};

/** Waits for the connection, however long that takes, and gives what the method gives. */
export const realtimeCall = (method: string, ...params: readonly unknown[]) =>
  new Promise<unknown>(resolve => {
    hoxlySocket.waitDdpConnected(() => resolve(hoxlySocket.call(method, ...params)));
  });
