/*
 * Lets a child be dragged by touch after a long press. A touch starts a timer; if the finger stays
 * nearly still until it fires, the child is lifted, and from then on moves are passed on until the
 * drop. The ref holds the current touch and is null between touches.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import type { FocusGrip, GripProps, HoldsLists, Point } from './Grip.types';

export type { ArrowKey, Point } from './Grip.types';

export const holdsLists: HoldsLists = true;

/** Phones have no arrow keys. */
export const focusGrip: FocusGrip = () => {};

const HOLD_MS = 300;
/**
 * How far a finger may stray while holding: 6 across and 5 down is about 7.8 and still counts as
 * still.
 */
const SLACK = 8;

const pointOf = ({ nativeEvent }: GestureResponderEvent): Point => ({
  x: nativeEvent.pageX,
  y: nativeEvent.pageY,
});

export function Grip({ onLift, onMove, onDrop, children }: GripProps) {
  const touch = useRef<{ readonly start: Point; readonly timer: unknown; isLifted: boolean }>(null);

  function start(event: GestureResponderEvent) {
    // A second finger may touch before the first has left; this stops the old timer or drops what
    // was lifted.
    end(false);
    const at = pointOf(event);
    const lift = () => {
      if (touch.current) touch.current.isLifted = true;
      onLift(at);
    };
    touch.current = { start: at, timer: setTimeout(lift, HOLD_MS), isLifted: false };
  }
  function move(event: GestureResponderEvent) {
    const { start: from, isLifted } = touch.current ?? {};
    const to = pointOf(event);
    if (isLifted) onMove(to);
    else if (from && Math.hypot(to.x - from.x, to.y - from.y) > SLACK) end(false);
  }
  function end(isWanted: boolean) {
    const { timer, isLifted } = touch.current ?? {};
    // Cleared before `onDrop` is called, so that each lift is followed by no more than one drop.
    touch.current = null;
    clearTimeout(timer as number);
    if (isLifted) onDrop(isWanted);
  }
  // A card that somebody else takes away never hears of the end of the touch.
  const release = useEffectEvent(() => end(false));
  useEffect(() => () => release(), []);

  return (
    <View
      onTouchStart={start}
      onTouchMove={move}
      onTouchEnd={() => end(true)}
      onTouchCancel={() => end(false)}
    >
      {children}
    </View>
  );
}
