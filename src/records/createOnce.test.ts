import { waitFor } from '@testing-library/react-native';
import { createStore } from 'redux';
import { getShown } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { askWhich } from '@/services/notices/ask';
import { behindSpinner, Left } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { isUnclear } from '@/services/rest/restError';
import { clearTokens, getSession, setApiToken } from '@/services/session';
import { StorageKeys } from '@/services/storageKeys';
import { setStore } from '@/services/store';
import { type Id, rootReducer } from '@/state';
import { PAGE } from '../../dev/service/pages';
import { useStandIn } from '../../tests/standIn';
import { createOnce } from './createOnce';

jest.mock('@/services/notices/ask', () => ({ askWhich: jest.fn() }));
const answer = jest.mocked(askWhich);
const asked = () => answer.mock.calls.map(([{ content }]) => String(content));

const service = useStandIn();
beforeEach(async () => {
  setStore(createStore(rootReducer));
  await clearTokens();
  await setApiToken(service.tokens('manager').api_token);
  answer.mockReset();
});
afterAll(clearTokens);

const PARTS = 'task/list-sub-task';
const CREATE = 'POST task/create';
const lost = { lose: 'request' } as const;

const add = async (title: string, task_id?: Id) =>
  (await postRequest('task/create', { title, task_id })).data?.id ?? '';
/** Titles tell them apart, unless `isVague` is set. */
const once = (task_id: Id, title: string, isVague = false) =>
  createOnce(
    'task/create',
    { title, task_id },
    {
      path: PARTS,
      query: { task_id },
      isSent: isVague ? undefined : task => task.title === title,
    },
  );
const count = async (task_id: Id) =>
  (await service.calls(CREATE)).filter(({ fields }) => Object.fromEntries(fields).task_id === task_id).length;

test('what stands at the end of a long list is found', async () => {
  const task_id = await add('Dọn kho');
  for (let shelf = 0; shelf <= PAGE; shelf++) await add(`Kệ ${shelf}`, task_id);
  await service.next(CREATE, { lose: 'reply' });
  expect((await once(task_id, 'Kệ 1')).data?.id).toEqual(expect.any(Number));
  expect(answer).not.toHaveBeenCalled();
});

test('what arrives while people are asked is not sent again', async () => {
  const task_id = await add('Dọn kho');
  await service.next(CREATE, lost);
  let late: Id = '';
  answer.mockImplementationOnce(async () => {
    late = await add('Kệ', task_id);
    return true;
  });
  expect((await once(task_id, 'Kệ')).data?.id).toBe(late);
  expect(await count(task_id)).toBe(2);
});

test('what others have added since is named, and no answer', async () => {
  const task_id = await add('Dọn kho');
  await service.next(CREATE, lost);
  await expect(once(task_id, 'Kệ')).rejects.toThrow('Not sent again');
  await add('Tủ', task_id);
  await expect(once(task_id, 'Kệ')).rejects.toThrow('Not sent again');
  expect(asked()).toEqual([
    expect.stringContaining('is not in the list so far'),
    expect.stringContaining('added since:\n\nTủ\n\nDo you want to send yours as well?'),
  ]);
  answer.mockResolvedValueOnce(true);
  expect((await once(task_id, 'Kệ')).data?.title).toBe('Kệ');
  expect(await count(task_id)).toBe(3);
});

test.each([
  ['theirs', true, 1],
  ['somebody else’s', false, 2],
])('where nobody else can tell, people say whether a record is theirs: %s', async (_, isTheirs, records) => {
  const task_id = await add('Dọn kho');
  await service.next(CREATE, { lose: 'reply' });
  answer.mockResolvedValueOnce(isTheirs);
  expect((await once(task_id, 'Kệ', true)).data?.title).toBe('Kệ');
  expect(asked()).toEqual([expect.stringContaining('added since:\n\nKệ\n\nIs it yours?')]);
  expect(await count(task_id)).toBe(records);
});

test('of several that are new, people say which one is theirs', async () => {
  const task_id = await add('Dọn kho');
  await service.next(CREATE, lost);
  await expect(once(task_id, 'Kệ', true)).rejects.toThrow('Not sent again');
  await add('Tủ', task_id);
  const late = await add('Kệ', task_id);
  answer.mockImplementation(async ({ content }) => /Kệ/.test(String(content)));
  expect((await once(task_id, 'Kệ', true)).data?.id).toBe(late);
});

test.each([
  ['lost', lost],
  ['refused', { status: 500 }],
])('what was found counts, also if the next reading of the list would be %s', async (_, next) => {
  const task_id = await add('Dọn kho');
  await service.next(CREATE, { lose: 'reply' });
  await service.next(`GET ${PARTS}`, { delay: 1, times: 2 });
  await service.next(`GET ${PARTS}`, next);
  expect((await once(task_id, 'Kệ')).data?.title).toBe('Kệ');
  expect(answer).not.toHaveBeenCalled();
});

test('what the first of two tries has made stands for both', async () => {
  const task_id = await add('Dọn kho');
  await service.next(CREATE, { lose: 'reply' });
  await service.next(`GET ${PARTS}`, { delay: 1 });
  await service.next(`GET ${PARTS}`, { status: 500, times: 3 });
  await expect(once(task_id, 'Kệ')).rejects.toThrow();
  await service.next(CREATE, lost);
  answer.mockResolvedValueOnce(true);
  expect((await once(task_id, 'Kệ')).data?.title).toBe('Kệ');
  expect(asked()).toEqual([expect.stringContaining('may have arrived')]);
});

test('what was made before doesn’t stand for something else that looks the same', async () => {
  const task_id = await add('Dọn kho');
  await service.next(CREATE, lost);
  await expect(once(task_id, 'Kệ')).rejects.toThrow('Not sent again');
  answer.mockResolvedValue(true);
  await service.next(CREATE, { lose: 'reply' });
  await once(task_id, 'Tủ');
  await service.next(`GET ${PARTS}`, { status: 500, times: 3 });
  await service.next(CREATE, lost);
  const place = { path: PARTS, query: { task_id }, isSent: () => true } as const;
  await expect(
    createOnce('task/create', { title: 'Tủ', task_id, description: 'Gỗ' }, place),
  ).rejects.toThrow();
});

test('if nobody knows what was there before, people say whether what looks like it is theirs', async () => {
  const task_id = await add('Dọn kho');
  await add('Tủ', task_id);
  await service.next(`GET ${PARTS}`, { status: 500 });
  await service.next(CREATE, { lose: 'reply' });
  answer.mockResolvedValueOnce(true);
  expect((await once(task_id, 'Kệ')).data?.title).toBe('Kệ');
  expect(asked()).toEqual([expect.stringContaining('in the list:\n\nKệ\n\nIs it yours?')]);
  expect(await count(task_id)).toBe(2);
});

test.each([
  ['is found', 'Tủ', []],
  ['that looks the same could be either', 'Kệ', [expect.stringContaining('added since:\n\nKệ')]],
])('after a try without an answer, a changed one %s', async (_, title, questions) => {
  const task_id = await add('Dọn kho');
  await service.next(CREATE, lost);
  await expect(once(task_id, 'Kệ')).rejects.toThrow('Not sent again');
  await service.next(CREATE, { lose: 'reply' });
  answer.mockResolvedValueOnce(true);
  const place = {
    path: PARTS,
    query: { task_id },
    isSent: (task: { title?: string }) => task.title === title,
  } as const;
  const changed = createOnce('task/create', { title, task_id, description: 'Gỗ' }, place);
  await (questions.length ? expect(changed).rejects.toThrow('Not sent again') : changed);
  expect(asked().slice(2)).toEqual(questions);
});

test('what was changed since is sent only if people want both', async () => {
  const task_id = await add('Dọn kho');
  await service.next(CREATE, { lose: 'reply' });
  await service.next(`GET ${PARTS}`, { delay: 1 });
  await service.next(`GET ${PARTS}`, { status: 500 });
  await expect(once(task_id, 'Kệ')).rejects.toThrow('Network request failed');
  await expect(once(task_id, 'Tủ')).rejects.toThrow('Not sent again');
  expect(await count(task_id)).toBe(1);
  answer.mockResolvedValueOnce(true);
  expect((await once(task_id, 'Tủ')).data?.title).toBe('Tủ');
  expect(asked()).toEqual(Array(2).fill(expect.stringContaining('has arrived by now')));
});

test('what is sent again hours later may be meant as a second one', async () => {
  const task_id = await add('Dọn kho');
  await service.next(CREATE, { lose: 'reply' });
  await service.next(`GET ${PARTS}`, { delay: 1 });
  await service.next(`GET ${PARTS}`, { status: 500 });
  await expect(once(task_id, 'Kệ')).rejects.toThrow('Network request failed');
  const later = Date.now() + 3 * 60 * 60_000;
  const now = jest.spyOn(Date, 'now').mockReturnValue(later);
  answer.mockResolvedValueOnce(true);
  await once(task_id, 'Kệ');
  now.mockRestore();
  expect(asked()).toEqual([expect.stringContaining('has arrived by now')]);
  expect(await count(task_id)).toBe(2);
});

test('nothing is sent while the list can’t be reached, and nothing is asked afterwards', async () => {
  const task_id = await add('Dọn kho');
  await service.next(`GET ${PARTS}`, lost);
  await expect(once(task_id, 'Kệ')).rejects.toThrow();
  expect(await count(task_id)).toBe(0);
  await once(task_id, 'Kệ');
  expect(answer).not.toHaveBeenCalled();
});

test('a refusal in between does not make an earlier try forgotten', async () => {
  const task_id = await add('Dọn kho');
  await service.next(CREATE, lost);
  await service.next(CREATE, { body: { error_code: 1, message: 'Not now' } });
  answer.mockResolvedValueOnce(true);
  await expect(once(task_id, 'Kệ')).rejects.toThrow('Not now');
  const late = await add('Kệ', task_id);
  expect((await once(task_id, 'Kệ')).data?.id).toBe(late);
});

test('after two tries for different things, nothing that arrives is called the second one', async () => {
  const task_id = await add('Dọn kho');
  await service.next(CREATE, { ...lost, times: 2 });
  await expect(once(task_id, '1,500,000')).rejects.toThrow('Not sent again');
  answer.mockResolvedValueOnce(true);
  await expect(once(task_id, '500,000')).rejects.toThrow('Not sent again');
  await add('1,500,000', task_id);
  await expect(once(task_id, '500,000')).rejects.toThrow('Not sent again');
  expect(await count(task_id)).toBe(3);
});

test('something else that was sent in between does not make an earlier try forgotten either', async () => {
  const task_id = await add('Dọn kho');
  await service.next(CREATE, lost);
  await expect(once(task_id, 'Kệ')).rejects.toThrow('Not sent again');
  answer.mockResolvedValueOnce(true);
  await once(task_id, 'Tủ');
  await once(task_id, 'Bàn');
  const late = await add('Kệ', task_id);
  expect((await once(task_id, 'Kệ')).data?.id).toBe(late);
  expect((await once(task_id, 'Kệ')).data?.id).not.toBe(late);
  expect(asked()).toHaveLength(2);
});

describe('an answer that takes long', () => {
  const start = setTimeout;
  let waiting: (() => void)[] = [];
  const hold = (run: () => void, ms = 0) =>
    ms > 14_000 && ms <= 15_000 ? waiting.push(run) : start(run, ms);
  beforeEach(() => {
    waiting = [];
    Object.assign(globalThis, { setTimeout: hold });
  });
  afterEach(() => Object.assign(globalThis, { setTimeout: start }));

  const arrival = (task_id: Id) => waitFor(async () => expect(await count(task_id)).toBe(1));
  function passTime() {
    for (const run of waiting) run();
    waiting = [];
  }

  test.each([
    ['has arrived', undefined, 1],
    ['was refused', { error_code: 1, message: 'Not now' }, 2],
  ])('is waited for, also by who has left and sends the same again: it %s', async (_, body, sent) => {
    const task_id = await add('Dọn kho');
    await service.next(CREATE, { delay: 500, body });
    const first = expect(behindSpinner(once(task_id, 'Kệ'))).rejects.toThrow(Left);
    await arrival(task_id);
    passTime();
    getShown().overlays[0]?.onBack?.();
    await first;
    expect((await behindSpinner(once(task_id, 'Kệ'))).data?.title).toBe('Kệ');
    expect(await count(task_id)).toBe(sent);
    expect(answer).not.toHaveBeenCalled();
  });

  test('isn’t left from the spinner of something else', async () => {
    const task_id = await add('Dọn kho');
    await service.next(CREATE, { delay: 500 });
    const sent = once(task_id, 'Kệ');
    await arrival(task_id);
    passTime();
    const other = behindSpinner(sent);
    expect(getShown().overlays.at(-1)).toMatchObject({ name: 'SPINNER', onBack: undefined });
    await other;
  });

  test('isn’t needed once the list shows what was sent', async () => {
    const task_id = await add('Dọn kho');
    await service.next(CREATE, { delay: 500 });
    const sent = once(task_id, 'Kệ');
    await arrival(task_id);
    const id = await add('Kệ', task_id);
    passTime();
    expect((await sent).data?.id).toBe(id);
  });
});

describe('money', () => {
  const LOANS = 'GET salary-loan/loan-list';
  const borrow = () =>
    createOnce(
      'salary-loan/make-loan',
      { supplier_key: 'interloan', supplier_name: 'Interloan', amount: '500000' },
      { path: 'salary-loan/loan-list', isMoney: true },
    );
  const sent = async () => (await service.calls('POST salary-loan/make-loan')).length;
  beforeEach(() => postRequest('salary-loan/update-agreement', { key: 'interloan', check: 1 }));
  afterEach(() => jest.restoreAllMocks());
  afterEach(() => storage.removeItem(StorageKeys.SENT_MONEY));

  test('is not asked for while nobody could find it again, but if there is none yet', async () => {
    await service.next(LOANS, { status: 500 });
    await expect(borrow()).rejects.toThrow();
    expect(await sent()).toBe(0);
    await service.next(LOANS, { body: { error_code: 0, data: null } });
    await borrow();
    expect(await sent()).toBe(1);
  });

  test('can also be asked for where nothing can be kept', async () => {
    jest.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('Access denied'));
    jest.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('Access denied'));
    await borrow();
    expect(await sent()).toBe(1);
  });

  test('can only be asked for again once nobody can be at it any more', async () => {
    const start = Date.now();
    const now = jest.spyOn(Date, 'now');
    await service.next('POST salary-loan/make-loan', lost);
    answer.mockImplementationOnce(async () => {
      now.mockReturnValue(start + 4 * 60_000);
      return true;
    });
    await expect(borrow()).rejects.toThrow('Not sent again');
    expect(asked()).toEqual(Array(2).fill(expect.stringContaining('may still be processed')));
    now.mockReturnValue(start + 6 * 60_000);
    answer.mockResolvedValueOnce(true);
    await borrow();
    expect(await sent()).toBe(2);
  });

  test('is not called “not sent” because nobody can look again', async () => {
    await service.next('POST salary-loan/make-loan', lost);
    answer.mockImplementationOnce(async () => {
      await service.next(LOANS, { ...lost, times: 2 });
      return true;
    });
    expect(isUnclear(await borrow().catch(error => error))).toBe(true);
    expect(isUnclear(await borrow().catch(error => error))).toBe(true);
  });

  test('is not asked for twice by somebody whose list is still empty', async () => {
    await service.next(LOANS, { body: { error_code: 0, data: null }, times: 4 });
    await service.next('POST salary-loan/make-loan', lost);
    await expect(borrow()).rejects.toThrow('Not sent again');
    await expect(borrow()).rejects.toThrow('Not sent again');
    expect(asked()).toEqual(Array(2).fill(expect.stringContaining('may still be processed')));
    expect(await sent()).toBe(1);
  });

  test('is not asked for twice because the app was opened anew', async () => {
    await service.next('POST salary-loan/make-loan', lost);
    await expect(borrow()).rejects.toThrow('Not sent again');
    // The session is another object then, with the same tokens.
    const { apiToken } = getSession();
    await clearTokens();
    await setApiToken(apiToken);
    await expect(borrow()).rejects.toThrow('Not sent again');
    expect(await sent()).toBe(1);
  });
});
