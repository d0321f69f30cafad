import { useRef, useState } from 'react';
import { type GestureResponderEvent, useWindowDimensions } from 'react-native';
import { ownPress } from '../ownPress';
import { type Point, whole, type Zoom, zoomBy } from './zoom';

interface Handlers {
  readonly onTap: () => void;
  /** Called with true while movements are for the picture, and not for turning the page. */
  readonly onHold: (isHeld: boolean) => void;
}

interface Grip {
  readonly fingers: number;
  readonly middle: Point;
  readonly spread: number;
  readonly zoom: Zoom;
}

const DOUBLE_TAP_MS = 250;
/** A finger never stays quite still. */
const STILL = 8;

/** Two fingers enlarge the picture, one moves it then, and a double tap does either at once. */
export function useZoom({ onTap, onHold }: Handlers) {
  const { width, height } = useWindowDimensions();
  const [zoom, setZoom] = useState(whole);
  const grip = useRef<Grip>(null);
  const isTap = useRef(false);
  const tapping = useRef<ReturnType<typeof setTimeout>>(undefined);

  function read({ nativeEvent: { touches } }: GestureResponderEvent): Grip {
    const [one, other = one] = touches;
    const [a, b] = [one ?? { pageX: 0, pageY: 0 }, other ?? { pageX: 0, pageY: 0 }];
    return {
      fingers: Math.min(2, touches.length),
      middle: { x: (a.pageX + b.pageX - width) / 2, y: (a.pageY + b.pageY - height) / 2 },
      spread: Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY),
      zoom,
    };
  }

  function change(next: Zoom) {
    setZoom(next);
    onHold(next.scale > 1);
  }

  function start(event: GestureResponderEvent) {
    grip.current = read(event);
    isTap.current = grip.current.fingers === 1;
    if (grip.current.fingers > 1) onHold(true);
  }

  function move(event: GestureResponderEvent) {
    const now = read(event);
    const before = grip.current;
    // A finger was added or lifted: go on from here.
    if (!before || before.fingers !== now.fingers) {
      grip.current = now;
      return;
    }
    const { middle, spread, zoom: held } = before;
    if (Math.hypot(now.middle.x - middle.x, now.middle.y - middle.y) > STILL) isTap.current = false;
    if (now.fingers === 1 && held.scale === 1) return;
    const factor = spread ? now.spread / spread : 1;
    change(zoomBy(held, factor, { from: middle, to: now.middle, frame: { x: width, y: height } }));
  }

  function end() {
    onHold(zoom.scale > 1);
    if (!isTap.current || !grip.current) return;
    const { middle } = grip.current;
    clearTimeout(tapping.current);
    if (tapping.current !== undefined) {
      tapping.current = undefined;
      const nearer = () => zoomBy(whole, 2.5, { from: middle, to: middle, frame: { x: width, y: height } });
      return change(zoom.scale > 1 ? whole : nearer());
    }
    tapping.current = setTimeout(() => {
      tapping.current = undefined;
      onTap();
    }, DOUBLE_TAP_MS);
  }

  return {
    zoom,
    gestures: {
      ...ownPress,
      // The pager may only take over a movement that the picture has no use for.
      onResponderTerminationRequest: () => zoom.scale === 1,
      onResponderStart: start,
      onResponderMove: move,
      onResponderRelease: end,
    },
  };
}
