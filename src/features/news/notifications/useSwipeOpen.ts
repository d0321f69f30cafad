import { useEffect, useState } from 'react';
import { PanResponder } from 'react-native';
import { createValue } from '@/platform/value';

/** Only one row of the app is open at a time. */
const openRow = createValue<string | undefined>(undefined);

/** A shorter movement is a tap. */
const SHORTEST = 8;

/** Lets a row be moved to the left, up to `width`. It stays open until the next touch on any row. */
export function useSwipeOpen(id: string, width: number) {
  const isOpen = openRow.useValue(now => now === id);
  const [moved, setMoved] = useState<number>();
  const setOpen = (isNow: boolean) => {
    if (isNow) openRow.set(id);
    else if (openRow.get() === id) openRow.set(undefined);
  };
  useEffect(
    () => () => {
      if (openRow.get() === id) openRow.set(undefined);
    },
    [id],
  );

  // Created only once: a new one would forget the gesture in progress.
  const [{ panHandlers, unlessSwiped }] = useState(() => {
    const reach = (dx: number) => Math.min(width, Math.max(0, (openRow.get() === id ? width : 0) - dx));
    let isTaken = false;
    const responder = PanResponder.create({
      onStartShouldSetPanResponderCapture() {
        isTaken = openRow.get() !== undefined;
        return isTaken;
      },
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        Math.abs(dx) > SHORTEST && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderMove(_, { dx }) {
        isTaken = true;
        setMoved(reach(dx));
      },
      onPanResponderRelease(_, { dx }) {
        openRow.set(Math.abs(dx) > SHORTEST && reach(dx) > width / 2 ? id : undefined);
        setMoved(undefined);
      },
      onPanResponderTerminate: () => setMoved(undefined),
    });
    /** A mouse also clicks where it ends a swipe. */
    const unlessSwiped = (press: () => void) => () => {
      if (!isTaken) press();
      isTaken = false;
    };
    return { panHandlers: responder.panHandlers, unlessSwiped };
  });
  return { shift: moved ?? (isOpen ? width : 0), setOpen, panHandlers, unlessSwiped };
}
