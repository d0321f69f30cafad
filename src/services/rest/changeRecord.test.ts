import { askWhether } from '../notices/ask';
import { changeRecord } from './changeRecord';

jest.mock('../notices/ask', () => ({ askWhether: jest.fn() }));
const answer = jest.mocked(askWhether);
beforeEach(() => answer.mockReset());

const shown = { name: 'Kho', radius: 150, branch: { id: 11, name: 'Quận 1' } };
type Place = typeof shown;
type Changes = Partial<Record<keyof Place, unknown>>;

test.each<[string, Changes, Changes, string | undefined]>([
  ['what nobody has touched', { name: 'Kho mới' }, { radius: 600 }, undefined],
  ['what both have entered', { radius: 600 }, { radius: '600', name: 'Kho 2' }, undefined],
  ['a newer text', { name: 'Kho mới' }, { name: '<b>Kho</b> 2' }, 'Kho 2'],
  ['a newer row', { branch: { id: 12 } }, { branch: { id: 13, name: 'Huế' } }, 'Huế'],
  ['a newer time', { name: '2027-01-05 22:00:00' }, { name: '2027-01-05 22:59:00' }, '22:59 05/01/2027'],
  ['a text that was removed', { name: 'Kho mới' }, { name: '' }, '–'],
])('%s is kept, unless people agree to replace it', async (_, changes, byOthers, asked) => {
  const write = jest.fn(async () => 'reply');
  const now = { ...shown, ...byOthers } as Place;
  const change = () =>
    changeRecord({ shown, changes: changes as Partial<Place>, read: async () => now, write });
  answer.mockResolvedValue(false);
  if (asked) {
    await expect(change()).rejects.toThrow('Nothing is left to be changed');
    expect(write).not.toHaveBeenCalled();
    expect(answer.mock.calls[0]?.[0].content).toContain(`:\n${asked}\n`);
    answer.mockResolvedValue(true);
  }
  const values = { ...now, ...changes };
  expect(await change()).toEqual({ values, reply: 'reply' });
  expect(write).toHaveBeenCalledWith(values);
  expect(answer).toHaveBeenCalledTimes(asked ? 2 : 0);
});

test('who keeps what is newer changes the rest', async () => {
  answer.mockResolvedValue(false);
  const now = { ...shown, radius: 600 };
  const changes = { name: 'Kho mới', radius: 200 };
  const { values } = await changeRecord({ shown, changes, read: async () => now, write: async () => {} });
  expect(values).toEqual({ ...now, name: 'Kho mới' });
});

test('after a lost answer it counts only if it is recorded, and can then be taken back', async () => {
  answer.mockResolvedValue(true);
  let recorded = shown;
  const lose = (isStored: boolean) => async (values: Place) => {
    if (isStored) recorded = values;
    throw new Error('Network request failed');
  };
  const change = (name: string, isStored: boolean) =>
    changeRecord({ shown, changes: { name }, read: async () => recorded, write: lose(isStored) });
  await expect(change('Kho mới', false)).rejects.toThrow('Network request failed');
  expect(await change('Kho mới', true)).toEqual({ values: { ...shown, name: 'Kho mới' } });
  expect(await change('Kho', true)).toEqual({ values: shown });
});

test('nothing is written over a record that can’t be read', async () => {
  const write = jest.fn();
  await expect(changeRecord({ shown, changes: {}, read: async () => undefined, write })).rejects.toThrow();
  expect(write).not.toHaveBeenCalled();
});
