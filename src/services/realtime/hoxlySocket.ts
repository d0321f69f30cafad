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
/** The listeners on the user's own channel. They stay when that channel changes. */
let apiChangeCbs: readonly Listener[] = [];
let waiting: readonly (() => void)[] = [];
const returnCbs = new Set<() => void>();
const subscriptions = new Map<string, { readonly id: string; readonly handlers: readonly Handler[] }>();
const calls = new Map<string, Call>();

const nextId = () => String(++lastId);

/** Removes one entry only: a listener that was added twice has to be removed twice. */
const without = <T>(list: readonly T[], one: T) => withoutRow(list, list.indexOf(one));

const subscribeTo = (name: string, id: string) => link?.send({ msg: 'sub', id, name, params: [] });

/** Also asks again for what the server has refused or ended. */
function resume(isLate: boolean) {
  for (const [name, { id }] of subscriptions) subscribeTo(name, id);
  const ready = waiting;
  waiting = [];
  for (const run of ready) run();
  if (isLate) for (const tell of returnCbs) tell();
}

/** Rejects the open calls. The server may or may not have carried them out. */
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
  if (message.msg === 'result') return settle(message);
  if (message.msg !== 'changed') return;
  const change = readChange(message);
  for (const handler of subscriptions.get(change.eventName)?.handlers ?? []) handler(change);
}

function tellApiChange(message: ApiChangeMessage) {
  for (const listener of apiChangeCbs) listener(message, message.data);
}

/** The app's one realtime connection. Everything except `call` can be used before it is open. */
export const hoxlySocket = {
  get isConnected() {
    return link?.isConnected() ?? false;
  },

  /** Replaces an earlier connection, and keeps the subscriptions. */
  connect() {
    link?.close();
    link = openLink({ onConnected: resume, onDisconnected: failCalls, onMessage: receive });
  },

  /** Closes the connection, and removes all subscriptions and their listeners. */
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

  /** Listens on this user's own channel, instead of that of the user before. */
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

  /**
   * Calls the listener whenever a lost connection is back, or the first one comes late: changes have been missed.
   * Returns a function that removes the listener.
   */
  onReturn(listener: () => void) {
    returnCbs.add(listener);
    return () => void returnCbs.delete(listener);
  },

  /** Runs the function now or, without a connection, as soon as there is one. */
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

/** Waits for the connection, however long that takes, then calls the method and resolves to its result. */
export const realtimeCall = (method: string, ...params: readonly unknown[]) =>
  new Promise<unknown>(resolve => {
    hoxlySocket.waitDdpConnected(() => resolve(hoxlySocket.call(method, ...params)));
  });
