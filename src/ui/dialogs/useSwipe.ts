import { useState } from 'react';
import { PanResponder } from 'react-native';

const SHORTEST = 40;

/** For a swipe in any direction. What scrolls inside keeps its own swipes. */
export function useSwipe(onSwipe: () => void) {
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.hypot(dx, dy) > SHORTEST,
      onPanResponderRelease: onSwipe,
    }),
  );
  return panHandlers;
}
