import { fetch, type NetInfoState } from '@react-native-community/netinfo';
import { renderHook, waitFor } from '@testing-library/react-native';
import { File, Paths } from 'expo-file-system';
import { createStore } from 'redux';
import { Form } from '@/platform/files/form';
import { getShown, registerLoaded } from '@/platform/navigation';
import { type AppAction, actions, type RootState, rootReducer } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { watchConnection } from '../device/connection';
import { closeNotice, useNotice } from '../notices';
import { tellFailure } from '../notices/failures';
import type { SystemAlert } from '../notices/overlays';
import { beginSession, clearTokens, setApiToken, setRefreshToken } from '../session';
import { setStore } from '../store';
import { uncheckedPath } from './endpoints';
import { deleteRequest, getRequest, postRequest, put, RestError, unAuthPostRequest } from './restClient';
import { isUnclear } from './restError';

const service = useStandIn();
const SHOP = 'GET shop/detail';
const PATH = uncheckedPath('some/path');

/**
 * Declared before the store, since `createStore` dispatches an action of its own at once and the
 * reducer below writes here.
 */
let dispatched: readonly AppAction[] = [];
const store = createStore((state: RootState | undefined, action: AppAction) => {
  dispatched = [...dispatched, action];
  return rootReducer(state, action);
});

beforeAll(() => {
  setStore(store);
  registerLoaded('CUSTOM_ALERT_MODAL', () => null);
});
// The spinner is shown first and the list emptied last, so that `dispatched` holds only what the
// test itself causes. No refresh token is set here, so a 401 can't be answered by a renewal.
beforeEach(async () => {
  await setApiToken(service.tokens('employee').api_token);
  store.dispatch(actions.showSpinner());
  dispatched = [];
});
afterEach(clearTokens);
// A notice would outlive its test otherwise, and `noticeText` would find it in the next one.
afterEach(closeNotice);

const findAlert = () =>
  waitFor(() => {
    const [alert] = getShown().overlays;
    if (!alert) throw new Error('No alert is shown');
    // `showSystemAlert` made these props.
    return alert.props as SystemAlert;
  });
const noticeText = () => renderHook(useNotice).result.current?.text;

describe('what is sent', () => {
  const form = new Form([
    ['files[]', 'first'],
    ['files[]', 'second'],
  ]);

  // Each row has a call and the part of the request to look for. The `&` in `a b&c` has to be
  // encoded, or it would split the value. The list `[1, 2]` goes as `1,2` or, indexed, as `ids[0]`
  // and `ids[1]`. Where the path already has `?a=1`, the rest follows with `&`.
  test.each([
    [
      'GET with a query',
      () => getRequest(PATH, { name: 'a b&c', ids: [1, 2], page: undefined }),
      { call: 'GET some/path', query: { name: 'a b&c', ids: '1,2' }, fields: [] },
    ],
    [
      'GET whose path has a query, with indexed lists',
      () => getRequest(uncheckedPath('some/path?a=1'), { b: 'x y', ids: [1, 2] }, { areListsIndexed: true }),
      { query: { a: '1', b: 'x y', 'ids[0]': '1', 'ids[1]': '2' } },
    ],
    [
      'POST of an object',
      () => postRequest(PATH, { id: 1, days: ['2021-05-01'] }),
      {
        call: 'POST some/path',
        fields: [
          ['id', 1],
          ['days', ['2021-05-01']],
        ],
      },
    ],
    ['PUT without a body', () => put(PATH), { call: 'PUT some/path', fields: [['', '']] }],
    ['DELETE', () => deleteRequest(PATH, { id: 1 }), { fields: [['id', 1]] }],
    [
      'POST of a form',
      () => postRequest(PATH, form),
      {
        fields: form.parts,
        headers: { accept: 'multipart/form-data', connection: 'close' },
      },
    ],
    ['POST without a sign-in', () => unAuthPostRequest(PATH, {}), { headers: { authorization: 'Bearer' } }],
  ])('%s', async (_, send, sent) => {
    for (const method of ['GET', 'POST', 'PUT', 'DELETE'])
      await service.next(`${method} some/path`, { body: { error_code: 0, data: 'done' }, delay: 50 });
    await expect(send()).resolves.toEqual({ error_code: 0, data: 'done' });
    // `toMatchObject` also compares the length of lists, so this proves that exactly one request
    // went out.
    expect(await service.calls()).toMatchObject([sent]);
  });

  test('with more time for attachments, unless the call has its own', async () => {
    const file = new File(Paths.cache, 'scan.pdf');
    file.write('x'.repeat(300_000));
    const { uri } = file;
    const timer = jest.spyOn(globalThis, 'setTimeout');
    const letter = form.with('files[]', { uri, name: 'scan.pdf', type: 'application/pdf' });
    await postRequest(uncheckedPath('shop/update-tutorial'), letter).catch(() => {});
    expect(timer).toHaveBeenCalledWith(expect.any(Function), 18_000);
    // `answerMs` replaces the time for the answer, and the upload's share is added: 60 000 + 3 000
    // = 63 000. With the same share, the 18 000 above leave 15 000 for the answer. `timeoutMs`
    // below is the whole limit, with nothing added for the file.
    await postRequest(uncheckedPath('shop/update-tutorial'), letter, { answerMs: 60_000 }).catch(() => {});
    expect(timer).toHaveBeenCalledWith(expect.any(Function), 63_000);
    await postRequest(uncheckedPath('shop/update-tutorial'), letter, { timeoutMs: 60_000 }).catch(() => {});
    expect(timer).toHaveBeenCalledWith(expect.any(Function), 60_000);
    timer.mockRestore();
  });

  test('with the headers of every call', async () => {
    const { api_token } = service.tokens('employee');
    await setApiToken(api_token);
    store.dispatch(actions.setLocaleReducer('vi'));
    await getRequest('shop/detail');
    const [call] = await service.calls();
    expect(call?.headers).toMatchObject({
      accept: 'application/json',
      authorization: `Bearer ${api_token}`,
      lang: 'vi',
      timezone: expect.stringContaining('/'),
      'cache-control': 'Private, No-Cache',
      pragma: 'no-cache',
      expires: '0',
    });
    // An empty header, which `buildDeviceInfo` gives when the details can't be read, would make
    // `JSON.parse` throw.
    const device = Buffer.from(String(call?.headers.device), 'base64').toString();
    expect(JSON.parse(device)).toHaveProperty('packageName');
  });
});

describe('a failure', () => {
  const title = 'Could not complete your request.';
  const tooLarge = 'The upload is too large';

  // `alert` is what must be shown before the call fails, and `spinning` means that the spinner is
  // left alone: refusals 5 and 7 leave it, 400 and 403 hide it. Words for several fields are
  // joined by line breaks, so `{ phone: ['Is taken'], name: 'Is missing' }` gives two lines.
  // Status 599 has no text, so its number is used as one.
  test.each([
    {
      name: 'status 500',
      reply: { status: 500 },
      alert: { title, content: 'Please try again.\nDetails: Internal Server Error (500)' },
      error: { message: 'Internal Server Error', data: ['Internal Server Error'], response: { status: 500 } },
    },
    {
      name: 'another success than 200',
      reply: { status: 201 },
      alert: { title },
      error: { message: 'Created' },
    },
    {
      name: 'a status without a text',
      reply: { status: 599 },
      alert: { content: 'Please try again.\nDetails: 599 (599)' },
      error: { message: '599', data: ['599'] },
    },
    {
      name: 'too large an upload',
      reply: { status: 413 },
      alert: { content: `Please try again.\nDetails: ${tooLarge} (413)` },
      error: { message: 'Payload Too Large' },
    },
    {
      name: 'too large an upload, quietly',
      reply: { status: 413 },
      quiet: true,
      error: { message: tooLarge },
      spinning: true,
    },
    {
      name: 'a refusal',
      reply: { body: { error_code: 5, message: ['Too far away', 'Move closer'] } },
      error: { message: 'Too far away\nMove closer', error_code: 5, data: ['Too far away', 'Move closer'] },
      spinning: true,
    },
    {
      name: 'a refusal without words',
      reply: { body: { error_code: 7, message: [] } },
      error: { message: 'Please try again.', error_code: 7 },
      spinning: true,
    },
    {
      name: 'a refusal with words for each field',
      reply: { body: { error_code: 5, message: { phone: ['Is taken'], name: 'Is missing' } } },
      error: { message: 'Is taken\nIs missing' },
      spinning: true,
    },
    {
      name: 'a missing right',
      reply: { body: { error_code: 403, message: 'Not yours' } },
      alert: { content: 'Not yours', okButtonText: 'Close' },
      error: { message: 'Not yours', error_code: 403 },
    },
    {
      name: 'a refusal for which the spinner goes, quietly',
      reply: { body: { error_code: 400, message: 'Not yours' } },
      quiet: true,
      error: { message: 'Not yours', error_code: 400 },
    },
  ])('$name', async ({ reply, quiet, alert, error, spinning = false }) => {
    await service.next(SHOP, reply);
    const settled = jest.fn();
    // Caught at once, so that a rejection before the `await` below isn't unhandled, and `settled`
    // tells whether it came too early.
    const failure = getRequest('shop/detail', {}, { quiet }).catch(caught => {
      settled();
      return caught;
    });
    if (alert) {
      const shown = await findAlert();
      expect(shown).toMatchObject(alert);
      // The call waits for the button: were it settled already, its caller would go on behind the
      // alert.
      expect(settled).not.toHaveBeenCalled();
      shown.onPressOkButton?.();
    }
    const caught = await failure;
    expect(caught).toBeInstanceOf(RestError);
    expect(caught).toMatchObject(error);
    expect(getShown().overlays).toEqual([]);
    expect(dispatched).toEqual(spinning ? [] : [actions.hideSpinner()]);
  });

  test('to parse the reply fails the call', async () => {
    await service.next(SHOP, { body: '<html>' });
    await expect(getRequest('shop/detail')).rejects.toThrow('JSON content could not be parsed');
  });

  test('of the sign-in is told even for a quiet call, and then signs out', async () => {
    await service.next(SHOP, { status: 401 });
    const failure = getRequest('shop/detail', {}, { quiet: true }).catch(error => error);
    const alert = await findAlert();
    expect(alert.content).toBe('Your login session has expired. Please log in again.');
    // The spinner goes while the alert is open, but `logout` must wait for the button.
    expect(dispatched).toEqual([actions.hideSpinner()]);
    alert.onPressOkButton?.();
    expect(await failure).toMatchObject({ message: 'Unauthorized', response: { status: 401 } });
    expect(dispatched).toContainEqual(actions.logout());
  });
});

describe('a token that the service no longer accepts', () => {
  const RENEWAL = 'POST auth/token/refresh';
  const sent = async () => (await service.calls()).map(({ call }) => call);

  beforeEach(async () => {
    await setRefreshToken(service.tokens('employee').refresh_token);
    await service.next(SHOP, { status: 401 });
  });

  test('is renewed, and the call repeated', async () => {
    await expect(getRequest('shop/detail')).resolves.toMatchObject({ error_code: 0 });
    expect(await sent()).toEqual([SHOP, RENEWAL, SHOP]);
    expect(getShown().overlays).toEqual([]);
  });

  test('that cannot be renewed for lack of an answer is a lost network', async () => {
    await service.next(RENEWAL, { status: 502 });
    await expect(getRequest('shop/detail')).rejects.toThrow('Network request failed');
    expect(noticeText()).toEqual(expect.stringContaining('internet connection'));
    expect(getShown().overlays).toEqual([]);
    // The queued 401 and 502 are used up. That this call succeeds shows that the failed renewal
    // didn't end the session.
    await expect(getRequest('shop/detail')).resolves.toMatchObject({ error_code: 0 });
  });

  // The 401 refused the call itself, so its outcome is known although the renewal failed. If it
  // counted as unclear, `postRemoval` would post again.
  test('that cannot be renewed means that nothing was changed', async () => {
    await service.next('POST some/path', { status: 401 });
    await service.next(RENEWAL, { status: 502 });
    const error = await postRequest(PATH).catch(failure => failure);
    expect(error).toBeInstanceOf(Error);
    expect(isUnclear(error)).toBe(false);
  });

  test('does not end the session if the new one is refused as well', async () => {
    // Together with the 401 from `beforeEach`, both tries are refused. The list below ends there:
    // one renewal for the call, and no loop.
    await service.next(SHOP, { status: 401 });
    await expect(getRequest('shop/detail')).rejects.toThrow('Unauthorized');
    expect(await sent()).toEqual([SHOP, RENEWAL, SHOP]);
    expect(getShown().overlays).toEqual([]);
  });

  // Neither call asks for a renewal, although the first still has a refresh token: `RENEWAL` is
  // missing from the list.
  test('is no news when signing out, or signed out', async () => {
    await service.next('POST auth/logout', { status: 401 });
    await expect(postRequest('auth/logout')).rejects.toThrow('Unauthorized');
    await clearTokens();
    await expect(getRequest('shop/detail')).rejects.toThrow('Unauthorized');
    expect(await sent()).toEqual(['POST auth/logout', SHOP]);
  });
});

test.each([
  ['expired token', { status: 401 }],
  ['trouble', { status: 500 }],
  ['refusal', { body: { error_code: 403, message: 'Not yours' } }],
  ['lost network', { lose: 'request' }],
] as const)('a late %s of a former session is told to nobody', async (_, reply) => {
  await service.next(SHOP, { ...reply, delay: 100 });
  const late = getRequest('shop/detail').catch(error => error);
  // The request has to reach the service before the session changes, and the delay of 100 ms holds
  // the reply back until after that. `setImmediate` lets other work run between two looks.
  while (!(await service.calls()).some(({ call }) => call === SHOP)) await new Promise(setImmediate);
  beginSession(service.tokens('manager').api_token);

  const error = await late;
  expect(error).toBeInstanceOf(Error);
  tellFailure(error);
  expect([getShown().overlays, noticeText(), dispatched]).toEqual([[], undefined, []]);
  // A second entry would be a renewal or a repeated call, made after the new session has begun.
  expect(await service.calls()).toHaveLength(1);
});

// Each pair is what is sent and what is read. `[null, day]` is a list of lists, so the gap stays
// as undefined and the day keeps index 1, while `[null, row]` shrinks to `[row]`.
test('an empty row among records is left out, and a day without any keeps its place in the week', async () => {
  const [row, day] = [{ id: 1 }, [{ id: 2 }]];
  const replies = [
    [[null, row], [row]],
    [
      [null, day],
      [undefined, day],
    ],
    [{ items: [row, null] }, { items: [row] }],
  ];
  for (const [data, read] of replies) {
    await service.next('GET some/list', { body: { data } });
    expect((await getRequest(uncheckedPath('some/list'))).data).toEqual(read);
  }
});

describe('without an answer', () => {
  const lost = { lose: 'request' } as const;
  const noNetwork = expect.stringContaining('internet connection');

  test.each([
    ['late POST', { delay: 200 }, () => postRequest(PATH, {}, { timeoutMs: 50 }), 'timed out', undefined],
    ['GET', lost, () => getRequest(PATH), 'Network request failed', noNetwork],
    ['quiet GET', lost, () => getRequest(PATH, {}, { quiet: true }), 'Network request failed', undefined],
    ['POST', lost, () => postRequest(PATH), 'Network request failed', noNetwork],
    ['PUT', lost, () => put(PATH), 'Network request failed', undefined],
  ])('%s', async (name, reply, send, message, notice) => {
    // The method is the last word of the name: `quiet GET` queues its reply for `GET some/path`.
    await service.next(`${name.split(' ').pop()} some/path`, reply);
    await expect(send()).rejects.toThrow(message);
    expect(noticeText()).toEqual(notice);
  });

  test.each([
    ['nothing was sent if the connection fails', lost, false],
    ['something may have been if it only takes too long', { delay: 200 }, true],
  ])('on a phone that believes to be offline, %s', async (_, reply, isOpen) => {
    jest.mocked(fetch).mockResolvedValueOnce({ type: 'none' } as NetInfoState);
    watchConnection();
    await service.next('POST some/path', reply);
    const error = await postRequest(PATH, {}, { timeoutMs: 50 }).catch(failure => failure);
    watchConnection();
    // An unclear outcome means that the service may have acted. Being offline settles the matter
    // for a failed connection, but not for a call given up after 50 ms.
    expect(isUnclear(error)).toBe(isOpen);
  });
});
