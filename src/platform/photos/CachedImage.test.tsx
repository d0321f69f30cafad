import { act, render } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { CachedImage } from './CachedImage';

test('a photo of this phone leaves no copy, and covers what lies below once it shows', () => {
  const { UNSAFE_getByType } = render(<CachedImage uri="file:///card.jpg" radius={0} />);
  const image = () => UNSAFE_getByType(Image).props;
  const ground = () => StyleSheet.flatten(image().style).backgroundColor;
  expect([image().cachePolicy, ground()]).toEqual(['none', undefined]);
  act(() => image().onLoad());
  expect(ground()).toBe('white');
});
