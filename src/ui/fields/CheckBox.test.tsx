/*
 * Presses one checkbox twice in each of three set-ups, and checks which values the parent is told
 * and what the box shows afterwards.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CheckBox } from './CheckBox';

test.each([
  ['its owner holds', { checked: true }, [false, false], true],
  ['it holds itself', { defaultChecked: true }, [false, true], true],
  ['nobody may change', { checked: false, disabled: true }, [], false],
] as const)('a value that %s', (_, props, told, shown) => {
  const onToggle = jest.fn();
  render(<CheckBox label="Next day" onToggle={onToggle} {...props} />);
  const box = screen.getByRole('checkbox', { name: 'Next day' });
  fireEvent.press(box);
  fireEvent.press(box);
  // With `checked` held at true, both presses tell false, since each negates the value still
  // shown.
  expect(onToggle.mock.calls.flat()).toEqual(told);
  expect(screen.getByRole('checkbox', { checked: shown })).toBe(box);
});
