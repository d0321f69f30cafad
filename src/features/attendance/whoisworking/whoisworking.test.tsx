/*
 * Runs the list and map screens in a started app, with the map library replaced by plain
 * components and the service by prepared answers. An answer is queued before the route that asks
 * for it is opened, and the tests then wait for what the screen does with it. They cover the map's
 * position after a return, the preset branch in the filter, and the grouping of pins.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Pressable, type PressableProps } from 'react-native';
import { back, gotoRoute, type ScreenProps } from '@/services/navigation';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { returnToApp } from '../../../../tests/returnToApp';
import { openedScreen, registerBlank } from '../../../../tests/startApp';

// Jest lifts `jest.mock` above the imports, so the factory has to require its module itself.
jest.mock('@/platform/position', () => require('../../../../tests/position'));
/**
 * The `mock` prefix is needed: Jest lets a lifted factory refer to outer variables only when their
 * names begin with it.
 */
const mockFit = jest.fn();
const mockMarker = (props: PressableProps) => <Pressable role="button" {...props} />;
interface MapProps {
  readonly ref: { current: unknown };
  readonly onMapReady: () => void;
  readonly children: unknown;
}
jest.mock('react-native-maps', () => ({
  __esModule: true,
  Marker: mockMarker,
  Callout: () => null,
  Circle: () => null,
  // The ref is filled during render and `onMapReady` runs in an effect after it, so a screen that
  // fits the map once it is ready finds `fitToCoordinates` there.
  default: ({ ref, onMapReady, children }: MapProps) => {
    const { useEffect } = jest.requireActual<typeof import('react')>('react');
    ref.current = { fitToCoordinates: mockFit };
    useEffect(onMapReady, []);
    return children;
  },
}));

const { service, start } = prepareApp('ACTIVE_EMPLOYEE_LIST', 'ACTIVE_EMPLOYEE_MAP', 'PICKER');

test('who has moved the map to somebody finds it there when they come back', async () => {
  await start();
  const location = { latitude: 10.77, longitude: 106.7 };
  const data = [{ id: 1, employee: { name: 'An' }, locations: [{ location }] }];
  // Two answers: one for opening the map, one for the load after the return.
  await service.next('GET employee/on-working', { body: { error_code: 0, data }, times: 2 });
  act(() => gotoRoute('ACTIVE_EMPLOYEE_MAP', {}));
  await waitFor(() => expect(mockFit).toHaveBeenCalled());
  // Forgets the fit made on opening, so that the last expectation sees only what follows the
  // return.
  mockFit.mockClear();
  act(returnToApp);
  await waitFor(async () => expect(await service.calls('GET employee/on-working')).toHaveLength(2));
  // Something that must not happen can't be waited for, so a late fit gets 50 ms to show itself
  // after the second request.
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
  // The blank screen lets the test read the props it was opened with and call `onFilter` in the
  // user's place.
  expect(openedScreen().props).toMatchObject({ selectedData: { branch: { id: 11 } } });
  const { onFilter } = openedScreen().props as ScreenProps['GENERAL_FILTER'];
  act(() => {
    onFilter?.({ region: { id: 31 }, branch: { id: 12, name: 'Quận 7' } });
    back();
  });
  await screen.findByRole('button', { name: 'Filter: Quận 7' });
});

test('everybody has a pin on the map; of more than a phone can draw, those who share one are listed', async () => {
  registerBlank('ACTIVITY_EMPLOYEE_MAP');
  // The first person is at latitude 21, the other 300 at 10.7 and within 0.000003 degrees of
  // longitude, so they fall together. Latitudes are texts here and longitudes numbers, so both
  // forms are covered.
  const people = Array.from({ length: 301 }, (_, at) => ({
    id: at + 1,
    employee: { name: `An ${at + 1}` },
    locations: [{ location: { latitude: at ? '10.7' : '21', longitude: 106.7 + at / 1e8 } }],
  }));
  await start();
  const open = async (data: typeof people) => {
    await service.next('GET employee/on-working', { body: { data } });
    act(() => gotoRoute('ACTIVE_EMPLOYEE_MAP'));
    await screen.findByLabelText('An 1');
  };
  // With 300 people each has a pin; one more brings the grouping, so the limit is tested from both
  // sides.
  await open(people.slice(0, 300));
  expect(screen.getAllByLabelText(/^An \d+$/)).toHaveLength(300);
  act(() => back());
  await open(people);
  // The pin is named after one person and the number of others there: An 2 and 299 more make 300.
  await press('An 2, +299');
  await press('An 9', 'radio');
  expect(openedScreen()).toMatchObject({ name: 'ACTIVITY_EMPLOYEE_MAP', props: { shift: { id: 9 } } });
});
