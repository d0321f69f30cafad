import { Messages } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { askWhich } from '@/services/notices/ask';
import { isTold } from '@/services/rest/restError';
import { asName, asText, changeRecord, type Edits, type Fields, type Seen } from './changeRecord';

jest.mock('@/services/notices/ask', () => ({ askWhich: jest.fn() }));
const answer = jest.mocked(askWhich);
beforeEach(() => answer.mockReset());

interface Shift {
  readonly name: string;
  readonly branch?: { readonly id: number; readonly name?: string };
  readonly hours: { readonly start: string; readonly end: string };
  readonly people: readonly { readonly id: number }[];
}

const fields: Fields<Shift> = {
  name: [Messages.shift_name, asText],
  branch: [Lists.branch, asName],
  hours: [Messages.time, ({ start, end }) => `${start} - ${end}`],
  people: 'list',
};
const opened: Shift = {
  name: 'Ca sáng',
  branch: { id: 11, name: 'Quận 1' },
  hours: { start: '08:00', end: '17:00' },
  people: [{ id: 1 }, { id: 2 }],
};

/** Changes the shift after somebody else has. Whatever the form is told replaces what it holds. */
function open(changes: Partial<Shift>, byOthers: Partial<Shift> = {}) {
  let recorded: Shift = { ...opened, ...byOthers };
  let edits: Seen<Shift> = { shown: opened, changes };
  const write = jest.fn(async (values: Shift) => {
    recorded = values;
    return values;
  });
  const save = (more: Partial<Edits<Shift>> & { readonly hasMore?: boolean } = {}) =>
    changeRecord({
      ...edits,
      fields,
      read: async () => recorded,
      toValues: kept => kept,
      write,
      show: next => {
        edits = next;
      },
      ...more,
    });
  return { save, write, now: () => recorded, form: () => edits };
}

test.each<readonly [string, Partial<Shift>, Partial<Shift>, Partial<Shift>]>([
  ['another value', { name: 'Ca 1' }, { branch: { id: 12 } }, { name: 'Ca 1', branch: { id: 12 } }],
  ['the same', { name: 'Ca 1 ' }, { name: 'Ca 1' }, { name: 'Ca 1 ' }],
  [
    'the same list',
    { people: [{ id: 2 }, { id: 3 }] },
    { people: [{ id: 1 }, { id: 2 }, { id: 4 }] },
    { people: [{ id: 2 }, { id: 4 }, { id: 3 }] },
  ],
])('nobody is asked if others have changed %s', async (_, changes, byOthers, outcome) => {
  const { save, now } = open(changes, byOthers);
  await save();
  expect(now()).toEqual({ ...opened, ...outcome });
  expect(answer).not.toHaveBeenCalled();
});

test.each<readonly [Partial<Shift>, Partial<Shift>, string]>([
  [{ name: 'Ca 1' }, { name: '<b>Ca</b> 2' }, 'Shift name: Ca 2'],
  [{ name: 'Ca 1' }, { name: '' }, 'Shift name: –'],
  [{ branch: { id: 12 } }, { branch: { id: 13, name: 'Huế' } }, 'Branch: Huế'],
  [
    { hours: { start: '08:00', end: '19:00' } },
    { hours: { start: '20:00', end: '23:00' } },
    'Time: 20:00 - 23:00',
  ],
])('%j only replaces %j if people say so, and else shows it', async (changes, byOthers, told) => {
  answer.mockResolvedValue(true);
  const replaced = open(changes, byOthers);
  await replaced.save();
  expect(replaced.now()).toEqual({ ...opened, ...changes });
  expect(answer.mock.calls[0]?.[0].content).toContain(told);

  answer.mockResolvedValue(false);
  const kept = open(changes, byOthers);
  await expect(kept.save()).rejects.toThrow('Nothing is left to be changed');
  expect(kept.write).not.toHaveBeenCalled();
  expect(kept.form()).toMatchObject({ shown: { ...opened, ...byOthers } });
  expect(kept.form().changes).toEqual({});
  await kept.save();
  expect(kept.now()).toEqual({ ...opened, ...byOthers });
  expect(answer).toHaveBeenCalledTimes(2);
});

test('who leaves one value to others still changes the rest, and sends their files', async () => {
  answer.mockResolvedValueOnce(true).mockResolvedValue(false);
  const hours = { start: '20:00', end: '23:00' };
  const mine = { name: 'Ca 1', hours: { start: '08:00', end: '19:00' } };
  const both = open(mine, { name: 'Ca 2', hours });
  await both.save();
  expect(both.now()).toEqual({ ...opened, name: 'Ca 1', hours });
  const files = open({ name: 'Ca 1' }, { name: 'Ca 2' });
  await files.save({ hasMore: true });
  expect(files.write).toHaveBeenCalledTimes(1);
});

test('a question that nobody can answer any more stores nothing', async () => {
  answer.mockResolvedValueOnce(true).mockResolvedValue(undefined);
  const { save, write } = open({ name: 'Ca 1', branch: { id: 12 } }, { name: 'Ca 2', branch: { id: 13 } });
  expect(isTold(await save().catch(error => error))).toBe(true);
  expect(write).not.toHaveBeenCalled();
});

test('what nobody has seen together has to pass the checks of the form', async () => {
  const { save, write, form } = open({ people: [{ id: 2 }] }, { people: [{ id: 1 }] });
  const check = jest.fn(() => false);
  await expect(save({ check })).rejects.toThrow('Somebody else has changed this');
  expect(check).toHaveBeenCalledWith({ ...opened, people: [] });
  expect(write).not.toHaveBeenCalled();
  expect(form().changes).toEqual({ people: [] });
});

test('after a lost answer it counts only if it is recorded, and can then be taken back', async () => {
  const { save, write, now, form } = open({ name: 'Ca 1' });
  write.mockRejectedValueOnce(new Error('Network request failed'));
  await expect(save()).rejects.toThrow('Network request failed');
  const store = write.getMockImplementation();
  write.mockImplementationOnce(async values => {
    await store?.(values);
    throw new Error('Network request failed');
  });
  expect(await save()).toMatchObject({ values: { name: 'Ca 1' } });
  expect(form()).toEqual({ shown: now(), changes: {} });
});

test('what arrives late is no change by others, and can be taken back', async () => {
  const { save, write, now } = open({ name: 'Ca 1', people: [...opened.people, { id: 3 }] });
  write.mockRejectedValueOnce(new Error('Network request failed'));
  await expect(save()).rejects.toThrow('Network request failed');
  for (const [late] of [...write.mock.calls]) await write(late);
  await save({ changes: { name: 'Ca 2', people: opened.people } });
  expect(now()).toEqual({ ...opened, name: 'Ca 2' });
  expect(answer).not.toHaveBeenCalled();
});
