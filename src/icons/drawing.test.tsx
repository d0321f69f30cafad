import { render } from '@testing-library/react-native';
import { Svg } from '@/platform/drawing/svg';
import { drawing } from './drawing';
import { dot } from './shapes';

jest.mock('@/platform/drawing/svg', () => ({ Svg: jest.fn(() => null) }));

const Disc = drawing(24, 24, color => dot(12, 12, 12, color), 'green');

test.each([
  ['white', 'fill="white"/>'],
  ['', 'fill="green"/>'],
  ['red"/><image onload="alert()', 'fill="red/><image onload=alert()"/>'],
])('the colour %j stays in its attribute', (color, filled) => {
  render(<Disc color={color} />);
  expect(jest.mocked(Svg).mock.lastCall?.[0].xml).toContain(filled);
});
