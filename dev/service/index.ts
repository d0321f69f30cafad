import { createServer, type IncomingMessage, type ServerResponse, STATUS_CODES } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createApi } from './api';
import { readFields } from './body';
import { createRealtime } from './realtime';
import { failure, HttpError, type Reply } from './reply';
import { isCall } from './route';
import { createSite } from './site';
import { isEnglish, toJson } from './speech';

interface Options {
  /** Defaults to any free port. */
  readonly port?: number;
  /** The address to listen on. By default, only this machine can reach the service. */
  readonly host?: string;
  /** A folder with a browser build, which is then served from the same address. */
  readonly site?: string;
  /** Whether an app in English gets the company in English. Tests press its Vietnamese words. */
  readonly speaksEnglish?: boolean;
}

export interface Service {
  readonly url: string;
  stop(): Promise<void>;
}

function readUrl(url = '/') {
  try {
    const { pathname, searchParams } = new URL(url, 'http://localhost');
    return { path: decodeURIComponent(pathname), query: Object.fromEntries(searchParams) };
  } catch {
    throw new HttpError(400);
  }
}

function send(response: ServerResponse, { status, headers, body }: Reply, inEnglish: boolean) {
  const ready = typeof body === 'string' || Buffer.isBuffer(body);
  // A status without a standard text gets none, just as over HTTP/2.
  response.writeHead(status, STATUS_CODES[status] ?? '', { 'Content-Type': 'application/json', ...headers });
  response.end(ready ? body : toJson(body, inEnglish));
}

/** Accepts calls from pages with any address, because the development server has its own. */
function allowPage(request: IncomingMessage, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', '*');
  const asked = request.headers['access-control-request-headers'];
  if (asked) response.setHeader('Access-Control-Allow-Headers', asked);
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE');
}

/** The stand-in service, with a company of its own. */
export async function startService({
  port = 0,
  host = '127.0.0.1',
  site,
  speaksEnglish = false,
}: Options = {}): Promise<Service> {
  const api = createApi((channel, data, caller) =>
    realtime.tell(channel, data, speaksEnglish && isEnglish(caller)),
  );
  const readSite = site ? createSite(site) : undefined;

  async function answer(request: IncomingMessage): Promise<Reply | undefined> {
    const { method = 'GET', headers } = request;
    if (method === 'OPTIONS') return { status: 204, body: '' };
    const { path, query } = readUrl(request.url);
    const fields = await readFields(request);
    if (path.startsWith('/stand-in/')) {
      const call = `${method} ${path}`;
      return realtime.control(call, Object.fromEntries(fields)) ?? api.control(call, fields);
    }
    if (readSite && !isCall(path)) return readSite(path);
    return api.answer({ method, path, query, headers, fields });
  }

  const server = createServer(async (request, response) => {
    allowPage(request, response);
    const inEnglish = speaksEnglish && isEnglish(request.headers);
    try {
      const reply = await answer(request);
      if (reply) send(response, reply, inEnglish);
      else request.socket.destroy();
    } catch (error) {
      if (!(error instanceof HttpError)) console.error(error);
      send(response, failure(error instanceof HttpError ? error.status : 500), inEnglish);
    }
  });
  // Clients silently repeat a call that is lost on a reused connection, so no connection is used twice.
  server.maxRequestsPerSocket = 1;
  const realtime = createRealtime(server);

  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, host, resolve);
  });
  return {
    url: `http://${host}:${(server.address() as AddressInfo).port}`,
    stop: () =>
      new Promise(resolve => {
        server.close(() => resolve());
        server.closeAllConnections();
        realtime.stop();
      }),
  };
}
