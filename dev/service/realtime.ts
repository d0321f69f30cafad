import type { IncomingMessage, Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import { createShops } from './company/shops';
import { type Reply, success } from './reply';
import { toJson } from './speech';
import { type Claims, createTokens, readValidToken } from './tokens';

/** A message from a client (DDP, version 1). Each kind of message uses some of these fields. */
interface ClientMessage {
  readonly msg: string;
  readonly id: string;
  readonly name: string;
  readonly method: string;
  readonly params: readonly unknown[];
}

const methods: Readonly<Record<string, (claims: Claims, ...params: readonly unknown[]) => unknown>> = {
  getApiToken({ phone }, asked) {
    const { shop_username } = asked as { readonly shop_username: string };
    const shop = createShops().find(({ username }) => username === shop_username);
    return shop && createTokens(phone, shop.id).api_token;
  },
};

function runMethod(claims: Claims, { method, params }: ClientMessage) {
  const run = methods[method];
  return run
    ? { result: run(claims, ...params) }
    : { error: { error: 404, reason: `Method '${method}' not found` } };
}

const readClaims = ({ url = '/' }: IncomingMessage) =>
  readValidToken('api', new URL(url, 'ws://localhost').searchParams.get('token'));

/** The realtime connections. Clients subscribe to names, and receive the changes that are sent under them. */
export function createRealtime(server: Server) {
  /** The names to which each client has subscribed, by the ids of the subscriptions. */
  const clients = new Map<WebSocket, Map<string, string>>();
  const sockets = new WebSocketServer({
    server,
    path: '/ws',
    verifyClient: ({ req }: { readonly req: IncomingMessage }) => readClaims(req) !== undefined,
  });

  function answer(client: WebSocket, claims: Claims, message: ClientMessage) {
    const { msg, id, name } = message;
    const names = clients.get(client);
    if (!names) return;
    if (msg === 'connect') return { msg: 'connected', session: 'stand-in' };
    if (msg === 'ping') return { msg: 'pong', id };
    if (msg === 'method') return { msg: 'result', id, ...runMethod(claims, message) };
    if (msg === 'unsub' && names.delete(id)) return { msg: 'nosub', id };
    if (msg !== 'sub') return;
    names.set(id, name);
    return { msg: 'ready', subs: [id] };
  }

  sockets.on('connection', (client, request) => {
    const claims = readClaims(request);
    if (!claims) return client.close();
    clients.set(client, new Map());
    client.on('close', () => clients.delete(client));
    client.on('message', text => {
      const reply = answer(client, claims, JSON.parse(String(text)));
      if (reply) client.send(JSON.stringify(reply));
    });
  });

  /** Returns the number of subscriptions that have received the change. */
  function tell(name: unknown, data: unknown, inEnglish = false) {
    const change = toJson({ msg: 'changed', collection: name, id: 'id', fields: data }, inEnglish);
    const listeners = [...clients].flatMap(([client, names]) =>
      [...names.values()].filter(listened => listened === name).map(() => client),
    );
    for (const client of listeners) client.send(change);
    return listeners.length;
  }

  /** Breaks all connections. If `silently` is set, clients don't notice, just as when a network is lost. */
  function cut(silently: unknown) {
    if (!silently) for (const client of clients.keys()) client.terminate();
    clients.clear();
  }

  return {
    tell,
    control(call: string, fields: Readonly<Record<string, unknown>>): Reply | undefined {
      if (call === 'POST /stand-in/notice') return success(tell(fields.name, fields.data));
      if (call === 'POST /stand-in/cut') return success(cut(fields.silently));
    },
    stop() {
      for (const client of sockets.clients) client.terminate();
      sockets.close();
    },
  };
}
