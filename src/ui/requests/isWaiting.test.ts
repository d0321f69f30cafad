import dayjs from 'dayjs';
import { createStore } from 'redux';
import { Form } from '@/platform/files/form';
import { postRequest } from '@/services/rest/restClient';
import { clearTokens, setApiToken } from '@/services/session';
import { setStore } from '@/services/store';
import { rootReducer } from '@/state';
import { createCompany, type Member } from '../../../dev/service/company';
import { samples } from '../../../dev/service/requests/samples';
import { useStandIn } from '../../../tests/standIn';
import type { RequestBody } from './approvers';
import { isWaiting } from './isWaiting';
import type { RequestPath } from './useRequestSubmission';

const service = useStandIn();
afterAll(clearTokens);

const paths: Readonly<Record<string, RequestPath>> = {
  onleave: 'onleave/add',
  overtime: 'allowance/add-employee-overtime',
  meal: 'request/create-meal-request',
};
const withoutWords = ['payment-cost', 'uniform'];

beforeAll(() => setStore(createStore(rootReducer)));

test('a request of any type is found once it was sent, and not before', async () => {
  await setApiToken(service.tokens('manager').api_token);
  const company = createCompany();
  const [member] = company.members;
  const found: unknown[] = [];
  for (const [type, toSent] of Object.entries(samples)) {
    const path = paths[type] ?? 'request/make-request';
    const sent = { type, ...toSent({ company, member: member as Member, day: dayjs() }) };
    const before = await isWaiting(sent, path);
    await postRequest(path, sent);
    found.push([type, before, await isWaiting(sent, path)]);
  }
  expect(found).toEqual(
    Object.keys(samples).map(type =>
      withoutWords.includes(type) ? [type, undefined, undefined] : [type, false, true],
    ),
  );
});

test('leave is not taken for something else that was asked for on the same days', async () => {
  await setApiToken(service.tokens('manager').api_token);
  const days = { from_date: '2027-03-01', to_date: '2027-03-02' };
  await postRequest('request/make-request', { type: 'borrow-items', ...days });
  expect(await isWaiting({ type: 1, ...days, reason: 'Cưới em gái' }, 'onleave/add')).toBe(false);
});

const cost = (name: string) =>
  new Form([
    ['type', 'payment-cost'],
    ['costs[0][name]', name],
  ]);
const correction = (employee_shift_id: number) => ({
  type: 'employee-shift',
  reason: 'Quên',
  employee_shift_id,
});

test.each<[string, RequestBody, boolean]>([
  ['the costs that were sent', cost('Taxi'), true],
  ['other costs', cost('Gửi xe'), false],
  ['the correction that was sent', correction(71), true],
  ['a correction of another shift for the same reason', correction(72), false],
])('%s are told from what else waits', async (_, sent, expected) => {
  const listed = [
    { id: 2, reason: 'Quên', employee_shift_obj: { id: 71 } },
    { id: 1, costs: [{ name: 'Taxi' }] },
  ];
  await service.next('GET request/list-request', { body: { data: listed } });
  expect(await isWaiting(sent)).toBe(expected);
});

test('an answer without a list does not say that the request is missing', async () => {
  await service.next('GET request/list-request', { body: { error_code: 0, data: null } });
  await expect(isWaiting(cost('Taxi'))).rejects.toThrow();
});
