import { render } from '@testing-library/react-native';
import { createRef } from 'react';
import { MapView } from './MapView';
import type { MapHandle } from './types';

const mockFit = jest.fn();
jest.mock('react-native-maps', () => ({
  __esModule: true,
  default: ({ ref }: { ref: { current: unknown } }) => {
    ref.current = { fitToCoordinates: mockFit };
    return null;
  },
}));

test('a map of nothing stays where it is: Android’s would end the app', () => {
  const map = createRef<MapHandle>();
  const here = { latitude: 10.77, longitude: 106.7 };
  render(<MapView ref={map} label="Workplace" center={here} />);
  map.current?.fit([]);
  expect(mockFit).not.toHaveBeenCalled();
  map.current?.fit([here]);
  expect(mockFit).toHaveBeenCalledTimes(1);
});
