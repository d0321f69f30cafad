import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { useStandIn } from '../../tests/standIn';
import { startService } from '.';

const standIn = useStandIn();

/**
 * The headers come last, so headers given in options are dropped.
 */
const api = (path: string, token: string, options: RequestInit = {}) =>
  fetch(`${standIn.url}${path}`, { ...options, headers: { authorization: `Bearer ${token}` } });

test('an expired token is refused until it has been renewed', async () => {
  const { api_token, refresh_token } = standIn.expiredTokens('manager');
  expect(await api('/api/v4/auth/organization', api_token)).toMatchObject({
    status: 401,
    statusText: 'Unauthorized',
  });

  const body = JSON.stringify({ token: api_token, refresh_token });
  // The call to renew carries no access token, only the pair in its body.
  const renewed = await api('/api/v4/auth/token/refresh', '', { method: 'POST', body });
  const { data } = await renewed.json();
  const reply = await api('/api/v4/auth/organization', data.token);
  expect(await reply.json()).toMatchObject({ error_code: 0, data: { client_role: 'MANAGER' } });
});

test('who has been removed from the company gets no new token, so that the app can tell them', async () => {
  const { api_token } = standIn.tokens('manager');
  const { refresh_token } = standIn.tokens('employee');
  // The same refresh token is used before and after the removal. The first success shows that the
  // token itself is good, so the later error can only come from the removal.
  const renew = async () => {
    const body = JSON.stringify({ refresh_token });
    return (await api('/api/v4/auth/token/refresh', '', { method: 'POST', body })).json();
  };
  expect(await renew()).toMatchObject({ error_code: 0 });
  // The test relies on 5001 being the member whose refresh token is used.
  const body = '{"user_id":5001}';
  await api('/api/v4/employee/delete-employee', api_token, { method: 'POST', body });
  expect(await renew()).toMatchObject({ error_code: 1 });
});

test('what one call changes the next one shows, until the reset', async () => {
  const { api_token } = standIn.tokens('employee');
  const path = '/notification/api/v1/notifications';
  const unread = async () => (await (await api(`${path}/unread-count`, api_token)).json()).data.unread_count;
  // The first notification has to be unread at the start, or the count wouldn't drop by one.
  const before = await unread();
  const [first] = (await (await api(path, api_token)).json()).data.items;

  await api(`${path}/${first.id}`, api_token, { method: 'PUT', body: '{"is_read":1}' });
  expect(await unread()).toBe(before - 1);
  await standIn.reset();
  expect(await unread()).toBe(before);
});

test('a planned answer holds for as many calls as asked, and a lost reply was handled', async () => {
  const { api_token } = standIn.tokens('employee');
  const path = '/notification/api/v1/notifications';
  // Two plans for the same call wait in line: the first covers two calls with 503, the second
  // takes the third call.
  await standIn.next(`PUT ${path}`, { status: 503, times: 2 });
  await standIn.next(`PUT ${path}`, { lose: 'reply' });
  const markAll = () => api(path, api_token, { method: 'PUT', body: '{"is_read":1}' });

  expect([(await markAll()).status, (await markAll()).status]).toEqual([503, 503]);
  // The client sees only a broken connection, yet the unread count of 0 below shows that the call
  // was carried out before its reply was lost.
  await expect(markAll()).rejects.toThrow('fetch failed');
  const count = await api(`${path}/unread-count`, api_token);
  expect(await count.json()).toMatchObject({ data: { unread_count: 0 } });
});

test('forms and JSON are told alike, and a broken body is refused', async () => {
  // The same note goes out once as a form and once as JSON and must be noted in the same shape. A
  // file is noted by name, type and size: "12345" gives 5.
  const form = new FormData();
  form.append('note', 'Đến trễ');
  form.append('files[]', new File(['12345'], 'ảnh.jpg', { type: 'image/jpeg' }));
  await standIn.next('POST any/call', { times: 2, body: {} });
  const post = (body: BodyInit) => fetch(`${standIn.url}/api/v4/any/call?page=2`, { method: 'POST', body });
  await post(form);
  await post('{"note":"Đến trễ"}');
  expect((await post('{"note"')).status).toBe(400);

  // The lengths of the arrays must match too, so this also shows that the broken third call wasn't
  // noted.
  expect(await standIn.calls()).toMatchObject([
    {
      call: 'POST any/call',
      query: { page: '2' },
      fields: [
        ['note', 'Đến trễ'],
        ['files[]', { name: 'ảnh.jpg', type: 'image/jpeg', size: 5 }],
      ],
    },
    { fields: [['note', 'Đến trễ']] },
  ]);
});

test('a built site is served from the same address, and nothing beside it', async () => {
  // The text file lies next to the site folder, one level up, where the paths below try to reach
  // it.
  const folder = mkdtempSync(join(tmpdir(), 'site-'));
  const site = join(folder, 'dist');
  mkdirSync(site);
  writeFileSync(join(folder, 'secret.txt'), 'secret');
  writeFileSync(join(site, 'index.html'), '<title>Hoxly</title><script src="/app.js"></script>');
  const service = await startService({ site });
  /** The path as it stands: `fetch` would tidy it first. */
  const statusOf = (path: string) =>
    new Promise(resolve => {
      // resume drops the body unread, so that the connection is freed and doesn't hold up the
      // stop.
      request(service.url, { path }, reply => resolve(reply.resume().statusCode)).end();
    });

  // A path that names no file gets the index page, so that the app can open any screen. The
  // inserted script stands ahead of the app's own and has run by the time the app loads.
  const page = await (await fetch(`${service.url}/some/screen`)).text();
  expect(page).toMatch(/<title>Hoxly<\/title><script>HOXLY_SERVICE = .*<script src="\/app.js">/);
  // The first is a missing file, which must not get the index page. The rest climb out of the
  // folder with a plain path, an encoded slash, encoded dots and an encoded backslash.
  const paths = [
    '/missing.js',
    '/../secret.txt',
    '/..%2fsecret.txt',
    '/%2e%2e/secret.txt',
    '/..%5csecret.txt',
  ];
  expect(await Promise.all(paths.map(statusOf))).toEqual(paths.map(() => 404));

  // The service is stopped before its folder is removed.
  await service.stop();
  rmSync(folder, { recursive: true });
});
