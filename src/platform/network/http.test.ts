import { createServer, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Form } from '../files/form';
import { send } from './http';

const routes: Readonly<Record<string, RequestListener>> = {
  '/refused': (_, reply) => reply.writeHead(503).end('busy'),
  '/silent': () => {},
  '/stuck': (_, reply) => reply.write('{"data":'),
  '/broken': (_, reply) => {
    reply.writeHead(200, { 'content-length': 100 });
    reply.write('{"data":', () => reply.destroy());
  },
  '/echo': (request, reply) => {
    reply.setHeader('content-type', request.headers['content-type'] ?? '');
    request.pipe(reply);
  },
};
const server = createServer((request, reply) => routes[request.url ?? '']?.(request, reply));
let address = '';

beforeAll(async () => {
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});

const get = (url: string) => send({ method: 'GET', url, headers: {}, timeoutMs: 200 });

test('a refusal is a reply like any other', async () => {
  const reply = await get(`${address}/refused`);
  expect([reply.status, reply.statusText, await reply.text()]).toEqual([503, 'Service Unavailable', 'busy']);
});

test.each([
  ['no reply comes', '/silent', 'timed out'],
  ['the reply stops half-way', '/stuck', 'timed out'],
  ['the connection breaks half-way', '/broken', 'Network request failed'],
])('when %s, the error says so', async (_, path, message) => {
  await expect(get(address + path)).rejects.toThrow(message);
});

test('when nobody answers at the address, the error blames the network', async () => {
  await expect(get('http://127.0.0.1:1')).rejects.toThrow('Network request failed');
});

test('a form arrives part by part, in order', async () => {
  const body = new Form([['date', '2027-01-04']]).with('files[]', 'a').with('files[]', 'b').with('count', 2);
  const reply = await send({ method: 'POST', url: `${address}/echo`, headers: {}, body, timeoutMs: 1000 });
  const parts = (await reply.text()).matchAll(/name="(.+)"\r\n\r\n(.+)\r\n/g);
  expect(Array.from(parts, ([, name, value]) => [name, value])).toEqual([
    ['date', '2027-01-04'],
    ['files[]', 'a'],
    ['files[]', 'b'],
    ['count', '2'],
  ]);
});
