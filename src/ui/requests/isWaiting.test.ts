import dayjs from 'dayjs';
import { createStore } from 'redux';
import { postRequest } from '@/services/rest/restClient';
import { clearTokens, setApiToken } from '@/services/session';
import { setStore } from '@/services/store';
import { rootReducer } from '@/state';
import { createCompany, type Member } from '../../../dev/service/company';
import { samples } from '../../../dev/service/requests/samples';
import { useStandIn } from '../../../tests/standIn';
import { isWaiting } from './isWaiting';

const service = useStandIn();
afterAll(clearTokens);

const paths: Readonly<Record<string, string>> = {
  onleave: 'onleave/add',
  overtime: 'allowance/add-employee-overtime',
  meal: 'request/create-meal-request',
};
const withoutWords = ['payment-cost', 'uniform'];

test('a request of any type is found once it was sent, and not before', async () => {
  setStore(createStore(rootReducer));
  await setApiToken(service.tokens('manager').api_token);
  const company = createCompany();
  const [member] = company.members;
  const found: unknown[] = [];
  for (const [type, toSent] of Object.entries(samples)) {
    const sent = { type, ...toSent({ company, member: member as Member, day: dayjs() }) };
    const before = await isWaiting(sent);
    await postRequest(paths[type] ?? 'request/make-request', sent);
    found.push([type, before, await isWaiting(sent)]);
  }
  expect(found).toEqual(
    Object.keys(samples).map(type =>
      withoutWords.includes(type) ? [type, undefined, undefined] : [type, false, true],
    ),
  );
});
