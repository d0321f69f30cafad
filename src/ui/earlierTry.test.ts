/*
 * Creates a task with many sub-tasks through the test service and checks that `isListed` finds one
 * by its title wherever it stands in the list.
 */
import { createStore } from 'redux';
import { postRequest } from '@/services/rest/restClient';
import { clearTokens, setApiToken } from '@/services/session';
import { setStore } from '@/services/store';
import { type Id, rootReducer } from '@/state';
import { PAGE } from '../../dev/service/pages';
import { useStandIn } from '../../tests/standIn';
import { isListed } from './earlierTry';

const service = useStandIn();
afterAll(clearTokens);

const create = async (title: string, task_id?: Id) =>
  (await postRequest('task/create', { title, task_id })).data?.id ?? '';

test('what was created is also found at the end of a long list', async () => {
  setStore(createStore(rootReducer));
  await setApiToken(service.tokens('manager').api_token);
  const task_id = await create('Dọn kho');
  // Runs to `PAGE` inclusive, which makes one more than `PAGE`: if that were 20, the titles would
  // end in 0 to 20. Each request is awaited, so they are created in this order.
  for (let shelf = 0; shelf <= PAGE; shelf++) await create(`Kệ ${shelf}`, task_id);
  const isThere = (title: string) => isListed('task/list-sub-task', { task_id }, { title });
  expect(await isThere(`Kệ ${PAGE}`)).toBe(true);
  // A title that was never created has to give false, or a function that always says true would
  // pass.
  expect(await isThere('Tủ lạnh')).toBe(false);
});
