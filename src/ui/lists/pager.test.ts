import { act, renderHook } from '@testing-library/react-native';
import { useSyncExternalStore } from 'react';
import { createPager, type Page } from './pager';

interface Row {
  readonly id: number;
}

/** A list whose service answers when the test says so, each call by its place in the order of asking. */
function openList() {
  const asked: string[] = [];
  const answers: { resolve: (page: Page<Row>) => void; reject: (error: Error) => void }[] = [];
  const pager = createPager<Row>(({ id }) => id);
  const { result } = renderHook(() => useSyncExternalStore(pager.watchHeld, pager.getHeld));
  const ask = (question: string) => (page: number) => {
    asked.push(`${question}${page}`);
    return new Promise<Page<Row>>((resolve, reject) => answers.push({ resolve, reject }));
  };
  return {
    asked,
    does: pager,
    search: (question: string) => act(() => pager.start(question, ask(question))),
    reply: (call: number, ids: readonly number[], isLast = false) =>
      act(async () => answers[call]?.resolve({ rows: ids.map(id => ({ id })), isLast })),
    fail: (call: number) => act(async () => answers[call]?.reject(new Error('Network request failed'))),
    more: () => act(() => pager.more()),
    held: () => result.current,
    ids: () => result.current.rows.map(({ id }) => id),
  };
}
type List = ReturnType<typeof openList>;

test.each<[string, (list: List) => Promise<unknown>, string, number[]]>([
  [
    'the end is reached twice while a page loads',
    async ({ reply, more }) => {
      await reply(0, [1, 2]);
      more();
      more();
      await reply(1, [3]);
    },
    'a1 a2',
    [1, 2, 3],
  ],
  [
    'the earlier of two searches answers last',
    async ({ search, reply }) => {
      search('b');
      await reply(1, [7]);
      await reply(0, [1, 2]);
    },
    'a1 b1',
    [7],
  ],
  [
    'a page comes after the list was started anew',
    async ({ reply, more, search }) => {
      await reply(0, [1]);
      more();
      search('b');
      await reply(2, [7]);
      await reply(1, [2]);
    },
    'a1 a2 b1',
    [7],
  ],
  [
    'somebody adds a row elsewhere, which moves one to the next page',
    async ({ reply, more }) => {
      await reply(0, [1, 2]);
      more();
      await reply(1, [2, 3]);
    },
    'a1 a2',
    [1, 2, 3],
  ],
  [
    'a page brings nothing new',
    async ({ reply, more }) => {
      await reply(0, [1, 2]);
      more();
      await reply(1, [1, 2]);
      more();
    },
    'a1 a2',
    [1, 2],
  ],
  [
    'the service names the last page',
    async ({ reply, more }) => {
      await reply(0, [1, 2], true);
      more();
    },
    'a1',
    [1, 2],
  ],
  [
    'a row was removed, which moves one to the page before',
    async ({ reply, more, does }) => {
      await reply(0, [1, 2]);
      act(() => does.remove({ id: 1 }));
      more();
      await reply(1, [2, 3]);
      more();
      await reply(2, [4]);
    },
    'a1 a1 a2',
    [2, 3, 4],
  ],
  [
    'a removed row was made up for by a new one',
    async ({ reply, more, does }) => {
      await reply(0, [1, 2]);
      act(() => does.remove({ id: 1 }));
      act(() => does.put({ id: 9 }));
      more();
      await reply(1, [9, 2]);
      await reply(2, [3]);
    },
    'a1 a1 a2',
    [9, 2, 3],
  ],
])('when %s', async (_, run, asked, ids) => {
  const list = openList();
  list.search('a');
  await run(list);
  expect(list.asked.join(' ')).toBe(asked);
  expect(list.ids()).toEqual(ids);
});

test('a failed page is asked for again only by hand, and the rows stay', async () => {
  const { search, reply, fail, more, held, ids, asked, does } = openList();
  search('a');
  await reply(0, [1]);
  more();
  await fail(1);
  expect(held()).toEqual({
    rows: [{ id: 1 }],
    failure: { load: 'more', error: expect.any(Error) },
    isStale: false,
  });
  more();
  act(() => does.retry());
  await reply(2, [2]);
  expect(asked).toEqual(['a1', 'a2', 'a2']);
  expect(ids()).toEqual([1, 2]);
});

test('rows of the last search stay until the new one has answered, and go when it fails', async () => {
  const { search, reply, fail, held, ids } = openList();
  search('a');
  await reply(0, [1]);
  search('b');
  expect(held()).toMatchObject({ isStale: true, rows: [{ id: 1 }] });
  await fail(1);
  expect(ids()).toEqual([]);
  expect(held().failure).toBeDefined();
});

test('a new row comes first, a changed one stays in its place', async () => {
  const { search, reply, does, held } = openList();
  search('a');
  await reply(0, [1, 2]);
  act(() => does.put({ id: 3 }));
  const changed = { id: 2, name: 'Quận 3' };
  act(() => does.put(changed));
  expect(held().rows).toEqual([{ id: 3 }, { id: 1 }, changed]);
});
