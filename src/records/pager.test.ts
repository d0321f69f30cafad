import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useSyncExternalStore } from 'react';
import { createPager, type Page } from './pager';

interface Row {
  readonly id: number;
}

/** A list whose service replies when the test says so. Calls are numbered in the order of their requests. */
function openList() {
  const asked: string[] = [];
  const answers: { resolve: (page: Page<Row>) => void; reject: (error: Error) => void }[] = [];
  const pager = createPager<Row>(({ id }) => id);
  const { result } = renderHook(() => useSyncExternalStore(pager.watchState, pager.getState));
  const ask = (query: string) => (page: number) => {
    asked.push(`${query}${page}`);
    return new Promise<Page<Row>>((resolve, reject) => answers.push({ resolve, reject }));
  };
  return {
    asked,
    pager,
    search: (query: string, list?: string) => act(() => pager.start(query, ask(query), list)),
    reply: (call: number, ids: readonly number[], isLast?: boolean) =>
      act(async () => answers[call]?.resolve({ rows: ids.map(id => ({ id })), isLast })),
    fail: (call: number) => act(async () => answers[call]?.reject(new Error('Network request failed'))),
    more: () => act(() => pager.more()),
    state: () => result.current,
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
    'so many rows were added elsewhere that a whole page is known',
    async ({ reply, more }) => {
      await reply(0, [1, 2]);
      more();
      await reply(1, [3, 4]);
      more();
      await reply(2, [2, 3]);
      await reply(3, [4, 5]);
    },
    'a1 a2 a3 a4',
    [1, 2, 3, 4, 5],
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
    async ({ reply, more, pager }) => {
      await reply(0, [1, 2]);
      act(() => pager.remove({ id: 1 }));
      more();
      await reply(1, [2, 3]);
      more();
      await reply(2, [4]);
    },
    'a1 a1 a2',
    [2, 3, 4],
  ],
  [
    'a row is removed while the next page loads',
    async ({ reply, more, pager }) => {
      await reply(0, [1, 2]);
      more();
      act(() => pager.remove({ id: 1 }));
      await reply(1, [4, 5]);
      await reply(2, [2, 3]);
      more();
      await reply(3, [4, 5]);
    },
    'a1 a2 a1 a2',
    [2, 3, 4, 5],
  ],
  [
    'all is loaded again while people are at the second page, at the second try',
    async ({ reply, fail, more, pager }) => {
      await reply(0, [1, 2]);
      more();
      await reply(1, [3, 4]);
      act(() => pager.renew());
      await fail(2);
      act(() => pager.retry());
      await reply(4, [1, 3]);
      await reply(5, [4, 5]);
      more();
      await reply(6, [6]);
    },
    'a1 a2 a1 a2 a1 a2 a3',
    [1, 3, 4, 5, 6],
  ],
  [
    'a row was removed, and the list could not be loaded again',
    async ({ reply, fail, more, pager }) => {
      await reply(0, [1, 2]);
      act(() => pager.remove({ id: 1 }));
      act(() => pager.renew());
      await fail(1);
      more();
      await reply(2, [2, 3]);
    },
    'a1 a1 a1',
    [2, 3],
  ],
  [
    'a row is added while the list loads again',
    async ({ reply, pager }) => {
      await reply(0, [1, 2]);
      act(() => pager.renew());
      act(() => pager.put({ id: 9 }));
      await reply(1, [1, 2]);
      await reply(2, [9, 1, 2]);
    },
    'a1 a1 a1',
    [9, 1, 2],
  ],
  [
    'a removed row was made up for by a new one',
    async ({ reply, more, pager }) => {
      await reply(0, [1, 2]);
      act(() => pager.remove({ id: 1 }));
      act(() => pager.put({ id: 9 }));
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

test('what may have changed is loaded again as far as people had scrolled', async () => {
  const { search, reply, more, pager, asked, ids } = openList();
  search('a');
  await reply(0, [1, 2]);
  more();
  await reply(1, [3, 4]);
  act(() => pager.renew());
  await reply(2, [7, 1]);
  expect(ids()).toEqual([1, 2, 3, 4]);
  await reply(3, [3, 4]);
  expect(ids()).toEqual([7, 1, 3, 4]);
  more();
  await reply(4, [5]);
  expect(asked.join(' ')).toBe('a1 a2 a1 a2 a3');
  expect(ids()).toEqual([7, 1, 3, 4, 5]);
});

test('a failed page is asked for again only by hand, and the rows stay', async () => {
  const { search, reply, fail, more, state, ids, asked, pager } = openList();
  search('a');
  await reply(0, [1]);
  more();
  await fail(1);
  expect(state()).toEqual({
    rows: [{ id: 1 }],
    failure: { load: 'more', error: expect.any(Error) },
    isStale: false,
  });
  more();
  act(() => pager.retry());
  await reply(2, [2]);
  expect(asked).toEqual(['a1', 'a2', 'a2']);
  expect(ids()).toEqual([1, 2]);
});

test('a list that could not be loaded again says so until it is, also while people scroll on', async () => {
  const { search, reply, fail, more, state, ids, asked, pager } = openList();
  search('a');
  await reply(0, [1]);
  act(() => pager.renew());
  await fail(1);
  more();
  expect(state().failure?.load).toBe('first');
  await reply(2, [2]);
  expect(state().failure?.load).toBe('first');
  more();
  await fail(3);
  more();
  act(() => pager.retry());
  expect(state().failure?.load).toBe('first');
  await reply(4, [7]);
  await reply(5, [1]);
  expect(asked.join(' ')).toBe('a1 a1 a2 a3 a1 a2');
  expect(state().failure).toBeUndefined();
  expect(ids()).toEqual([7, 1]);
});

test('another query for the same list loads as much of it as people have scrolled through', async () => {
  const { search, reply, more, state, ids, asked } = openList();
  search('a', 'latest');
  await reply(0, [2]);
  more();
  await reply(1, [1]);
  search('b', 'latest');
  expect(state().isStale).toBe(false);
  await reply(2, [3]);
  await reply(3, [2]);
  expect(asked.join(' ')).toBe('a1 a2 b1 b2');
  expect(ids()).toEqual([3, 2]);
});

test('rows of the last search stay until the new one has answered, and go when it fails', async () => {
  const { search, reply, fail, state, ids } = openList();
  search('a');
  await reply(0, [1]);
  search('b');
  expect(state()).toMatchObject({ isStale: true, rows: [{ id: 1 }] });
  await fail(1);
  expect(ids()).toEqual([]);
  expect(state().failure).toBeDefined();
  search('c');
  expect(state().failure).toBeUndefined();
});

test('the whole list is that of the new search, also while it loads', async () => {
  const { search, reply, pager } = openList();
  search('a');
  await reply(0, [1, 2]);
  search('b');
  let whole: ReturnType<typeof pager.all> | undefined;
  act(() => {
    whole = pager.all();
  });
  await reply(2, [7]);
  await reply(3, [8], true);
  for (const call of [4, 5, 6, 7]) await reply(call, [], true);
  expect(await whole).toEqual([{ id: 7 }, { id: 8 }]);
});

test('the pages of a whole list are asked for several at a time, and keep their order', async () => {
  const { search, reply, pager, asked, ids } = openList();
  search('a');
  await reply(0, [1]);
  let whole: ReturnType<typeof pager.all> | undefined;
  act(() => {
    whole = pager.all();
  });
  expect(asked.join(' ')).toBe('a1 a2 a3 a4 a5 a6');
  await reply(2, [3], true);
  expect(ids()).toEqual([1]);
  await reply(1, [2]);
  for (const call of [3, 4, 5]) await reply(call, [], true);
  expect(await whole).toEqual([{ id: 1 }, { id: 2 }, { id: 3 }]);
});

test('the whole list is loaded again if its first page has failed', async () => {
  const { search, reply, fail, pager } = openList();
  search('a');
  await fail(0);
  let whole: ReturnType<typeof pager.all> | undefined;
  act(() => {
    whole = pager.all();
  });
  await reply(1, [1], true);
  expect(await whole).toEqual([{ id: 1 }]);
});

test('what is loaded is read again, however long the list is, and stays in sight', async () => {
  const pager = createPager<Row>(({ id }) => id);
  const fetchPage = jest.fn(async (page: number) => ({ rows: [{ id: page }], isLast: page === 31 }));
  pager.start('a', fetchPage);
  await pager.all();
  fetchPage.mockClear();
  const again = pager.again();
  expect(pager.getState().rows).toHaveLength(31);
  expect(await again).toHaveLength(31);
  expect(fetchPage).toHaveBeenCalledTimes(31);
});

test('who has scrolled far stays there while all of that is loaded again', async () => {
  const pager = createPager<Row>(({ id }) => id);
  pager.start('a', async page => ({ rows: page > 30 ? [] : [{ id: page }], isLast: page >= 30 }));
  await pager.all();
  const lengths = new Set<number>();
  pager.watchState(() => lengths.add(pager.getState().rows.length));
  pager.renew();
  await waitFor(() => expect(pager.getState().loading).toBeUndefined());
  expect([...lengths]).toEqual([30]);
});

test('a list that has become short is not asked for all the pages that it had', async () => {
  const pager = createPager<Row>(({ id }) => id);
  let pages = 60;
  const fetchPage = jest.fn(async (page: number) => ({ rows: page > pages ? [] : [{ id: page }] }));
  pager.start('a', fetchPage);
  await pager.all();
  pages = 2;
  fetchPage.mockClear();
  pager.renew();
  await waitFor(() => expect(pager.getState().rows).toHaveLength(2));
  expect(fetchPage).toHaveBeenCalledTimes(5);
});

test('a new row comes first, a changed one stays in its place', async () => {
  const { search, reply, pager, state } = openList();
  search('a');
  await reply(0, [1, 2]);
  act(() => pager.put({ id: 3 }));
  const changed = { id: 2, name: 'Quận 3' };
  act(() => pager.put(changed));
  expect(state().rows).toEqual([{ id: 3 }, { id: 1 }, changed]);
});
