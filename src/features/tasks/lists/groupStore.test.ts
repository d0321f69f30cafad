import type { Task } from '../props';
import { createGroupStore } from './groupStore';
import { addTask, putTask, removeTask, type TaskGroups } from './groups';

const task = (id: number, status: number, sort_index = 100 - id): Task => ({
  id,
  bundle_id: 7,
  status_obj: { id: status },
  sort_index,
});
const groups: TaskGroups = [
  { id: 1, items: [task(1, 1), task(3, 1)] },
  { id: 2, items: [task(2, 2), task(4, 2)] },
];
const idsOf = (all: TaskGroups = []) => all.map(({ items }) => items.map(({ id }) => id));

test.each([
  ['moves to its new status, at its place', putTask(groups, task(3, 2), true), [[1], [2, 3, 4]]],
  [
    'moves on from there, and leaves no copy',
    putTask(putTask(groups, task(3, 2), true), task(3, 1), true),
    [
      [1, 3],
      [2, 4],
    ],
  ],
  [
    'moves within its group',
    putTask(groups, task(3, 1, 999), true),
    [
      [3, 1],
      [2, 4],
    ],
  ],
  [
    'stays out if it is not listed',
    putTask(groups, task(9, 1), true),
    [
      [1, 3],
      [2, 4],
    ],
  ],
  [
    'is listed once, although its echo follows',
    addTask(addTask(groups, task(9, 1), true), task(9, 1), true),
    [
      [9, 1, 3],
      [2, 4],
    ],
  ],
  ['leaves, whichever group it is in', removeTask(putTask(groups, task(3, 2), true), 3), [[1], [2, 4]]],
])('a task %s', (_, changed, expected) => expect(idsOf(changed)).toEqual(expected));

test('a change made while the list loads outlives the older answer', async () => {
  const store = createGroupStore();
  const answers: ((loaded: TaskGroups) => void)[] = [];
  const fetchGroups = () => new Promise<TaskGroups>(resolve => answers.push(resolve));
  const fetchPage = async () => ({ items: [] });
  store.start('all', { fetchGroups, fetchPage });
  answers[0]?.(groups);
  await new Promise(setImmediate);
  store.reload();
  store.apply(held => removeTask(held, 3));
  answers[1]?.(groups);
  await new Promise(setImmediate);
  expect(idsOf(store.get().groups)).toEqual([[1], [2, 4]]);

  // The answer to an earlier search must not replace that to a later one.
  store.start('a', { fetchGroups, fetchPage });
  store.start('ab', { fetchGroups, fetchPage });
  answers[3]?.([{ id: 1, items: [task(1, 1)] }]);
  answers[2]?.(groups);
  await new Promise(setImmediate);
  expect(idsOf(store.get().groups)).toEqual([[1]]);
});

test('after a task has left, the last page is read again, because others have moved up to it', async () => {
  const store = createGroupStore();
  const pages: number[] = [];
  const meta = { current_page: 1, total_pages: 3 };
  store.start('all', {
    fetchGroups: async () => [{ id: 1, items: [task(1, 1), task(2, 1)], meta }],
    async fetchPage(_, page) {
      pages.push(page);
      return { items: [task(2, 1), task(3, 1)], meta: { ...meta, current_page: page } };
    },
  });
  await new Promise(setImmediate);
  const loadMore = async () => {
    const [group] = store.get().groups ?? [];
    if (group) await store.more(group);
  };
  store.apply(held => removeTask(held, 1));
  await loadMore();
  expect(idsOf(store.get().groups)).toEqual([[2, 3]]);
  const loading = loadMore();
  store.apply(held => removeTask(held, 2));
  await loading;
  expect(pages).toEqual([1, 2, 1]);
});

test('a list that loads again keeps as many rows as it had', async () => {
  const store = createGroupStore();
  const pageOf = (page: number) => ({
    items: [task(page * 2, 1), task(page * 2 + 1, 1)],
    meta: { current_page: page, total_pages: 3 },
  });
  store.start('all', {
    fetchGroups: async () => [{ id: 1, ...pageOf(1) }],
    fetchPage: async (_, page) => pageOf(page),
  });
  await new Promise(setImmediate);
  const [group] = store.get().groups ?? [];
  if (group) await store.more(group);
  store.reload();
  await new Promise(setImmediate);
  expect(idsOf(store.get().groups)).toEqual([[2, 3, 4, 5]]);
});

test('all that is left of a group shows together; what comes after a failure can be asked for again', async () => {
  const store = createGroupStore();
  const failing = new Set([4]);
  const pageOf = (page: number) => ({ items: [task(page, 1)], meta: { current_page: page, total_pages: 6 } });
  store.start('all', {
    fetchGroups: async () => [{ id: 1, ...pageOf(1) }],
    async fetchPage(_, page) {
      if (failing.delete(page)) throw new Error('No network');
      return pageOf(page);
    },
  });
  await new Promise(setImmediate);
  const shown = new Set<string>();
  store.watch(() => shown.add(idsOf(store.get().groups).join()));
  const loadRest = async () => {
    const [group] = store.get().groups ?? [];
    if (group) await store.more(group, true);
  };
  await loadRest();
  await loadRest();
  expect([...shown]).toEqual(['1', '1,2,3', '1,2,3,4,5,6']);
});

test('whole groups are not loaded again once nobody needs them, and go on from their first tasks', async () => {
  const store = createGroupStore();
  const pages: number[] = [];
  const pageOf = (page: number) => ({
    items: Array.from({ length: 20 }, (_, at) => task(page * 20 + at, 1)),
    meta: { current_page: page, total_pages: 5 },
  });
  store.start('all', {
    fetchGroups: async () => [{ id: 1, ...pageOf(1) }],
    async fetchPage(_, page) {
      pages.push(page);
      return pageOf(page);
    },
  });
  await new Promise(setImmediate);
  const loadMore = async (isWhole?: boolean) => {
    const [group] = store.get().groups ?? [];
    if (group) await store.more(group, isWhole);
  };
  await loadMore(true);
  store.shorten();
  await loadMore();
  const all = Array.from({ length: 100 }, (_, at) => at + 20);
  expect(idsOf(store.get().groups)).toEqual([all.slice(0, 20)]);

  // What is on its way by then comes too late.
  const loading = loadMore(true);
  store.shorten();
  await loading;
  pages.length = 0;
  store.reload();
  await new Promise(setImmediate);
  expect(pages).toEqual([]);
  await loadMore();
  expect(idsOf(store.get().groups)).toEqual([all.slice(0, 40)]);
});
