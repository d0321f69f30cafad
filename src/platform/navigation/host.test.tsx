import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { DeviceEventEmitter, Platform, Text } from 'react-native';
import { events, steps, Walk } from '../../../tests/walk/Walk';
import { navigation } from './commands';
import { registerLoaded, registerScreen } from './screens';
import { getShown } from './shown';

const settle = () => act(async () => {});
const headings = () => screen.getAllByRole('heading').map(({ props }) => props.children);

async function press(label: string) {
  fireEvent.press(screen.getByText(label));
  await settle();
}

test('the walk', async () => {
  render(<Walk />);
  for (const { name, press: label, goBack, on, over, text, events: expected = [] } of steps) {
    if (label) fireEvent.press(screen.getByText(label));
    if (goBack) act(() => DeviceEventEmitter.emit('hardwareBackPress'));
    await settle();
    expect({ name, on: headings(), events: events.splice(0) }).toEqual({ name, on: [on], events: expected });
    if (over) expect(screen.getByText(over, { includeHiddenElements: true })).toBeTruthy();
    if (text) expect(screen.getByText(text)).toBeTruthy();
  }
});

test('what a gesture closes is closed for the app too', async () => {
  const swipeBack = async (text: string) => {
    events.length = 0;
    fireEvent(screen.getByText(text), 'dismissed', { nativeEvent: { dismissCount: 1 } });
    await settle();
    return events;
  };
  render(<Walk />);
  await settle();
  for (const label of ['Open', 'Ask', 'Explain']) await press(label);
  expect(await swipeBack('Because')).toEqual(['popped REASONS', 'willAppear QUESTION', 'didAppear QUESTION']);
  act(() => void navigation.back());
  await settle();
  expect(await swipeBack('Rename')).toEqual(['popped DETAIL', 'willAppear WORK', 'didAppear WORK']);
  expect(headings()).toEqual(['Work']);
});

test('a screen that must not simply close takes no swipe', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  render(<Walk />);
  await settle();
  await press('Open');
  const hold = async (onBack?: () => void) => {
    act(() => navigation.mergeOptions(getShown().entries.at(-1)?.id ?? '', { onBack }));
    await settle();
    let view = screen.getByRole('heading').parent;
    while (view && !('gestureEnabled' in view.props)) view = view.parent;
    return view?.props.gestureEnabled;
  };
  expect(await hold(() => {})).toBe(false);
  expect(await hold()).toBe(true);
});

test('a question asked by a screen that still comes in stays open', async () => {
  function Asking() {
    useEffect(() => navigation.showModal({ id: 'Q1', name: 'QUESTION' }), []);
    return null;
  }
  registerLoaded('ASKING', Asking);
  render(<Walk />);
  await settle();
  act(() => navigation.push('WORK', { id: 'A1', name: 'ASKING' }));
  await settle();
  expect(getShown().entries.map(({ id }) => id)).toEqual([expect.any(String), 'A1', 'Q1']);
});

test('between two roots nothing is there', async () => {
  render(<Walk />);
  await settle();
  act(() => navigation.setRoot({ stack: [] }));
  expect(screen.queryByRole('heading')).toBeNull();
  act(() =>
    navigation.setRoot({ stack: [{ id: 'D1', name: 'DETAIL', options: { topBar: { title: 'Next' } } }] }),
  );
  await settle();
  expect(headings()).toEqual(['Next']);
});

test('a screen gets its fixed props over those that it is opened with', async () => {
  const Props = (props: object) => <Text>{JSON.stringify(props)}</Text>;
  registerScreen('PROPS', async () => ({ default: Props }), { fixed: true });
  render(<Walk />);
  act(() => navigation.push('WORK', { id: 'P1', name: 'PROPS', props: { given: 1, fixed: false } }));
  await settle();
  expect(screen.getByText(JSON.stringify({ given: 1, fixed: true, componentId: 'P1' }))).toBeTruthy();
});
