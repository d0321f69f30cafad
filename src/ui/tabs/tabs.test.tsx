import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { Tabs } from './Tabs';

test('a tab loads when it is first shown, and keeps what was typed', async () => {
  const loaded = jest.fn();
  function Loading() {
    useState(loaded);
    return null;
  }
  function Screen() {
    const [current, setCurrent] = useState('note');
    const tabs = [
      { id: 'note', label: 'Note', content: <TextInput aria-label="Text" /> },
      { id: 'late', label: 'Late', count: 3, content: <Loading /> },
    ];
    return <Tabs tabs={tabs} current={current} onChoose={setCurrent} />;
  }
  render(<Screen />);
  expect(loaded).not.toHaveBeenCalled();
  const user = userEvent.setup();
  await user.type(screen.getByLabelText('Text'), 'half a sentence');
  await user.press(screen.getByRole('tab', { name: /Late/ }));
  expect(screen.queryByLabelText('Text')).toBeNull();
  await user.press(screen.getByRole('tab', { name: 'Note' }));
  expect(loaded).toHaveBeenCalledTimes(1);
  expect(screen.getByDisplayValue('half a sentence')).toBeOnTheScreen();
});
