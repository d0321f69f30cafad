/*
 * Turns the movement of a finger into an angle in radians around `middle`. The grant records where
 * the touch began, its angle and the turn so far. Moves work out the new turn from that record,
 * and the release reports a tap if the finger ended less than 8 from where it began.
 */
import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { ownPress } from '../ownPress';

/** A finger never stays quite still. */
const STILL = 8;

interface Point {
  readonly x: number;
  readonly y: number;
}

/** A finger turns the pie around `middle` once it has moved sideways. Up and down it scrolls the page. */
export function useTurning(middle: number, onTap: (place: Point, turn: number) => void) {
  const [turn, setTurn] = useState(0);
  const start = useRef({ x: 0, y: 0, angle: 0, turn: 0 });

  const placeOf = ({ nativeEvent }: GestureResponderEvent): Point => ({
    x: nativeEvent.locationX - middle,
    y: nativeEvent.locationY - middle,
  });
  const angleOf = ({ x, y }: Point) => Math.atan2(y, x);

  return {
    turn,
    gestures: {
      ...ownPress,
      onResponderGrant(event: GestureResponderEvent) {
        const place = placeOf(event);
        start.current = { ...place, angle: angleOf(place), turn };
      },
      onResponderMove(event: GestureResponderEvent) {
        const place = placeOf(event);
        // Once the turn has changed, it keeps following the finger, even back within 8 of the
        // start.
        const isTurning = turn !== start.current.turn || Math.abs(place.x - start.current.x) > STILL;
        // Counted from the grant, not from the last move: a finger going from 0.2 to 0.5 after an
        // earlier turn of 1 gives 1.3.
        if (isTurning) setTurn(start.current.turn + angleOf(place) - start.current.angle);
      },
      onResponderRelease(event: GestureResponderEvent) {
        const place = placeOf(event);
        const moved = Math.hypot(place.x - start.current.x, place.y - start.current.y);
        if (moved < STILL) onTap(place, turn);
      },
    },
  };
}
