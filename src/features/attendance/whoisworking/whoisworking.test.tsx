import { act, waitFor } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { returnToApp } from '../../../../tests/returnToApp';
import { openedScreen, registerBlank } from '../../../../tests/startApp';

jest.mock('@/platform/position', () => require('../../../../tests/position'));
const mockFit = jest.fn();
jest.mock('react-native-maps', () => ({
  __esModule: true,
  Marker: () => null,
  Circle: () => null,
  default: ({ ref, onMapReady }: { ref: { current: unknown }; onMapReady: () => void }) => {
    const { useEffect } = jest.requireActual<typeof import('react')>('react');
    ref.current = { fitToCoordinates: mockFit };
    useEffect(onMapReady, []);
    return null;
  },
}));

const { service, start } = prepareApp('ACTIVE_EMPLOYEE_LIST', 'ACTIVE_EMPLOYEE_MAP');

test('who has moved the map to somebody finds it there when they come back', async () => {
  await start();
  const location = { latitude: 10.77, longitude: 106.7 };
  const data = [{ id: 1, employee: { name: 'An' }, locations: [{ location }] }];
  await service.next('GET employee/on-working', { body: { error_code: 0, data }, times: 2 });
  act(() => gotoRoute('ACTIVE_EMPLOYEE_MAP', {}));
  await waitFor(() => expect(mockFit).toHaveBeenCalled());
  mockFit.mockClear();
  act(returnToApp);
  await waitFor(async () => expect(await service.calls('GET employee/on-working')).toHaveLength(2));
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(mockFit).not.toHaveBeenCalled();
});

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
