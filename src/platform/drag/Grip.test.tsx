/*
 * Plays touches on a grip with fake timers and compares the calls it makes, in order, with the
 * expected ones.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Grip } from './Grip';

const at = (pageX: number, pageY: number) => ({ nativeEvent: { pageX, pageY } });

test('a finger lifts after a long press, and only scrolls if it moves on at once', () => {
  jest.useFakeTimers();
  // Collects lifts, moves and drops in one list, so that their order is checked too.
  const told: unknown[] = [];
  const { unmount } = render(
    <Grip
      hint=""
      onLift={point => told.push(['lift', point])}
      onMove={point => told.push(['move', point])}
      onStep={() => {}}
      onDrop={isWanted => told.push(['drop', isWanted])}
    >
      <Text>Card</Text>
    </Grip>,
  );
  const card = screen.getByText('Card');
  fireEvent(card, 'touchStart', at(10, 10));
  // Moves 30 points before the hold time is over, which is more than the slack, so even a long
  // wait lifts nothing.
  fireEvent(card, 'touchMove', at(10, 40));
  act(() => jest.advanceTimersByTime(1000));
  fireEvent(card, 'touchEnd', at(10, 40));
  expect(told).toEqual([]);

  fireEvent(card, 'touchStart', at(10, 10));
  // Exactly the hold time, so the card is lifted before the finger moves.
  act(() => jest.advanceTimersByTime(300));
  fireEvent(card, 'touchMove', at(80, 10));
  fireEvent(card, 'touchEnd', at(80, 10));
  fireEvent(card, 'touchStart', at(10, 10));
  act(() => jest.advanceTimersByTime(300));
  // A touch that the system cancels still ends in a drop, but an unwanted one.
  fireEvent(card, 'touchCancel', at(10, 10));
  expect(told).toEqual([
    ['lift', { x: 10, y: 10 }],
    ['move', { x: 80, y: 10 }],
    ['drop', true],
    ['lift', { x: 10, y: 10 }],
    ['drop', false],
  ]);

  // Somebody else takes the card away.
  fireEvent(card, 'touchStart', at(10, 10));
  act(() => jest.advanceTimersByTime(300));
  unmount();
  expect(told.at(-1)).toEqual(['drop', false]);
  // The five calls from before, plus one lift and one drop.
  expect(told).toHaveLength(7);
});
