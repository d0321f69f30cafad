import { createStore } from 'redux';
import { askWhether } from '@/services/notices/ask';
import { createOnce } from '@/services/rest/createOnce';
import { postRequest } from '@/services/rest/restClient';
import { clearTokens, setApiToken } from '@/services/session';
import { setStore } from '@/services/store';
import { rootReducer } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import type { AllowanceFields } from './fields';
import { placeOf } from './placeOf';

jest.mock('@/services/notices/ask', () => ({ askWhether: jest.fn() }));
const service = useStandIn();
afterAll(clearTokens);

test('an advance that got lost isn’t taken for another request that was made since', async () => {
  setStore(createStore(rootReducer));
  await setApiToken(service.tokens('employee').api_token);
  const path = 'allowance/add-allowance-to-employee';
  const advance: AllowanceFields = {
    parent_alias: 'tam-ung',
    allowance_day: '2027-01-05',
    title: 'Học phí',
    amount: 1_500_000,
    reason_content: 'Đóng học phí',
    status: 0,
  };
  const ask = () => createOnce(path, advance, placeOf(advance, path));
  await service.next(`POST ${path}`, { lose: 'request' });
  await expect(ask()).rejects.toThrow('Not sent again');

  await postRequest('request/make-request', { type: 'quit-work', date: '2027-02-01', reason: 'Về quê' });
  jest.mocked(askWhether).mockResolvedValue(true);
  expect((await ask()).data).toMatchObject({ type: 'advance' });
});
