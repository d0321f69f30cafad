/*
 * Runs the hook against a test service whose next reply can be delayed or replaced, and retypes
 * the text by rerendering with new props. The service also records its calls, so the tests see
 * both which places show and which requests were made.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { locatePlace } from '@/services/placeSearch';
import { useStandIn } from '../../../tests/standIn';
import { usePlaceSuggestions } from './usePlaceSuggestions';

const service = useStandIn();
const SEARCH = 'GET /maps/api/place/autocomplete/json';
const type = (initialProps: string) => renderHook(usePlaceSuggestions, { initialProps });

test('the places are those of the last text, however late an earlier reply comes', async () => {
  // Holds back the reply for "Quận", so that it is still on its way when the text changes.
  await service.next(SEARCH, { delay: 600 });
  const { result, rerender } = type('Quận');
  // The first request must have left before the text changes, as a change within the pause of 200
  // ms would cancel it.
  await waitFor(async () => expect(await service.calls()).toHaveLength(1));
  rerender('Cầu');
  rerender('Cầu R');
  await waitFor(() =>
    expect(result.current.map(({ description }) => description)).toEqual([
      expect.stringMatching(/^Cầu Rồng/),
    ]),
  );
  // By now the delayed reply has come too, and it must not have replaced the list.
  await new Promise(resolve => setTimeout(resolve, 600));
  expect(result.current).toHaveLength(1);

  // "Cầu" is missing among the calls because "Cầu R" followed at once and cleared its timer.
  const calls = await service.calls();
  expect(calls.map(({ query }) => query.input)).toEqual(['Quận', 'Cầu R']);
  expect(calls[0]?.headers).not.toHaveProperty('authorization');
  expect(calls[0]?.headers).not.toHaveProperty('device');
  rerender('');
  expect(result.current).toEqual([]);
});

test('a search that fails leaves an empty list, and a place without a position is an error', async () => {
  const { result, rerender } = type('Ga');
  await waitFor(() => expect(result.current).toHaveLength(1));
  const [station] = result.current;
  await expect(station && locatePlace(station)).resolves.toEqual({ latitude: 10.7823, longitude: 106.6771 });
  await expect(locatePlace({ place_id: '99', description: '' })).rejects.toThrow('NOT_FOUND');

  await service.next(SEARCH, { body: { status: 'REQUEST_DENIED' } });
  rerender('Ga S');
  await waitFor(() => expect(result.current).toEqual([]));
});
