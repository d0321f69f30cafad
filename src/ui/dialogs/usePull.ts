import { useState } from 'react';
import { PanResponder } from 'react-native';

/** Lets a sheet follow the finger down: far enough closes it, otherwise it returns. */
export function usePull(enough: number, close: () => void) {
  const [pulled, setPulled] = useState(0);
  // A new one would forget the pull that is under way.
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderMove: (_, { dy }) => setPulled(Math.max(0, dy)),
      onPanResponderRelease: (_, { dy }) => (dy > enough ? close() : setPulled(0)),
      onPanResponderTerminate: () => setPulled(0),
    }),
  );
  return { pulled, panHandlers };
}
