import { act, configure, renderHook, waitFor } from '@testing-library/react-native';
import { createStore } from 'redux';
import { setStore } from '@/services/store';
import { rootReducer } from '@/state';
import { useStandIn } from '../../tests/standIn';
import { tellCreated, tellRemoved, tellStored } from './stored';
import { usePages } from './usePages';

configure({ asyncUtilTimeout: 15_000 });
const service = useStandIn();
beforeAll(() => setStore(createStore(rootReducer)));

const LIST = 'message/message-list';
const post = (id: number, title = 'Mới') => ({ id, title });
const stored = [post(2, 'Hai'), post(1, 'Một')];

test.each<[string, () => void, string[], string[]]>([
  ['a new record', () => tellCreated('post', post(3)), ['Mới', 'Hai', 'Một'], ['Hai']],
  ['one that the service hasn’t sent', () => tellCreated('post'), ['Hai'], ['Hai']],
  ['a changed one', () => tellStored('post', post(1)), ['Hai', 'Mới'], ['Hai', 'Mới']],
  ['a changed one that isn’t there', () => tellStored('post', post(9)), ['Hai', 'Một'], ['Hai', 'Một']],
  ['one that a filter leaves out by now', () => tellStored('post', post(2, '')), ['', 'Một'], ['Một']],
  ['a removed one', () => tellRemoved('post', '2'), ['Một'], ['Một']],
  ['another kind', () => tellRemoved('rule', 2), ['Hai', 'Một'], ['Hai', 'Một']],
])('a list follows %s, and a filtered one loads again for what is new', async (_, tell, whole, filtered) => {
  const answer = (rows: readonly object[], times: number) =>
    service.next(`GET ${LIST}`, { body: { data: { items: rows, meta: { total_pages: 1 } } }, times });
  await answer(stored, 2);
  await answer([post(2, 'Hai')], 2);
  const keeps = ({ title }: { readonly title?: string }) => title !== '';
  const lists = [{}, { query: { keyword: 'x' }, keeps }].map(
    source => renderHook(() => usePages({ path: LIST, kind: 'post', ...source })).result,
  );
  const titles = () => lists.map(({ current }) => current.rows.map(({ title }) => title));
  await waitFor(() => expect(titles()).toEqual([stored, stored].map(rows => rows.map(({ title }) => title))));
  act(tell);
  await waitFor(() => expect(titles()).toEqual([whole, filtered]));
});
