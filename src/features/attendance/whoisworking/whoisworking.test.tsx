import { act, waitFor } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { openedScreen, registerBlank } from '../../../../tests/startApp';

const { service, start } = prepareApp('ACTIVE_EMPLOYEE_LIST');

test('who leads several branches sees in the filter which one is listed', async () => {
  registerBlank('GENERAL_FILTER');
  await start({ client_role: 'BRANCH', branch_id: 11, branch_plus_ids: [12] });
  act(() => gotoRoute('ACTIVE_EMPLOYEE_LIST', {}));
  await waitFor(async () =>
    expect((await service.calls()).some(({ query }) => query['branch_ids[]'] === '11')).toBe(true),
  );
  await press('Filter');
  expect(openedScreen().props).toMatchObject({ selectedData: { branch: { id: 11 } } });
});
