import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useStandIn } from '../../../tests/standIn';
import { startSignedIn } from '../../../tests/startSignedIn';
import { useShiftPath } from './useShiftPath';

const service = useStandIn();
const PATH = 'GET employee/employee-shift-path';

const fix = { latitude: 10.79, longitude: 106.7, timestamp: 0, mocked: false };
const seen = (latitude: number) => ({ location: { latitude, longitude: 106.7 } });
const show = (id: number | string) => renderHook(() => useShiftPath({ id })).result;
const latitudes = (result: ReturnType<typeof show>) => result.current.path.map(({ latitude }) => latitude);

test('the way of a shift goes on where the service left it, also when it comes late or at the second try', async () => {
  await startSignedIn('employee');
  await service.next(PATH, { status: 500 });
  await service.next(PATH, { body: { data: { locations: [seen(10.78), seen(10.77)] } } });
  const result = show(7);
  await waitFor(() => expect(result.current.error).toBeDefined());
  act(() => result.current.lengthen(fix));
  act(() => result.current.lengthen());
  expect(latitudes(result)).toEqual([10.79]);

  act(() => result.current.retry());
  await waitFor(() => expect(latitudes(result)).toEqual([10.77, 10.78, 10.79]));
  expect(result.current.error).toBeUndefined();
});

test('time without a scheduled shift has no way yet', async () => {
  await startSignedIn('employee');
  const result = show('on_call');
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  act(() => result.current.lengthen(fix));
  expect(latitudes(result)).toEqual([10.79]);
  expect((await service.calls()).map(({ call }) => call)).not.toContain(PATH);
});
