import { useState } from 'react';
import { PanResponder } from 'react-native';
import { ownPress } from '../ownPress';

/** Lets the user pull a sheet down. It closes if it was pulled far enough, and otherwise moves back. */
export function usePull(threshold: number, close: () => void) {
  const [pulled, setPulled] = useState(0);
  // Created only once: a new one would forget the gesture in progress.
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderMove: (_, { dy }) => setPulled(Math.max(0, dy)),
      onPanResponderRelease: (_, { dy }) => (dy > threshold ? close() : setPulled(0)),
      onPanResponderTerminate: () => setPulled(0),
    }),
  );
  return { pulled, panHandlers: { ...ownPress, ...panHandlers } };
}
