/*
 * Follows the return key through text fields spread over two tabs. Each tab is opened once, ending
 * on the first, and then both fields of that tab are submitted in turn.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { Tabs } from '../tabs/Tabs';
import { TextInput } from './TextInput';

const order = ['An: sales', 'An: visits', 'Bình: sales', 'Bình: visits'];
const told: string[] = [];

/** Gives a field what only phones and browsers know. */
const place = (name: string) => (field: TextInputInstance | null) => {
  const at = order.indexOf(name);
  Object.assign(field ?? {}, {
    at,
    // Answers as the DOM does: 4 if the other field follows, 2 if it precedes. From "An: sales" at
    // 0, "An: visits" at 1 gives 4.
    compareDocumentPosition: (other: { readonly at: number }) => (other.at > at ? 4 : 2),
    focus: () => told.push(name),
    blur: () => told.push('closed'),
  });
};

function Sheets() {
  const [current, setCurrent] = useState('An');
  const tabs = ['An', 'Bình'].map(id => ({
    id,
    label: id,
    content: order
      .filter(name => name.startsWith(id))
      .map(name => <TextInput key={name} ref={place(name)} label={name} />),
  }));
  return <Tabs tabs={tabs} current={current} onChoose={setCurrent} />;
}

test('the return key leads to the next field, but never to one of a hidden tab', () => {
  render(<Sheets />);
  for (const name of ['Bình', 'An']) fireEvent.press(screen.getByRole('tab', { name }));
  for (const name of ['An: sales', 'An: visits']) fireEvent(screen.getByLabelText(name), 'submitEditing');
  // "Bình: sales" comes next in `order`, but its tab is hidden, so the second submit closes the
  // keyboard.
  expect(told).toEqual(['An: visits', 'closed']);
});
