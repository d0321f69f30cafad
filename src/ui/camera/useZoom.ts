import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { MOST_ZOOM } from '@/platform/camera/types';

function spread({ nativeEvent: { touches } }: GestureResponderEvent) {
  const [one, other] = touches;
  return one && other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : 0;
}

/** Two fingers that move apart bring the picture nearer. */
export function useZoom() {
  const [zoom, setZoom] = useState(1);
  const start = useRef({ spread: 0, zoom });

  const pinch = {
    onTouchStart: (event: GestureResponderEvent) => {
      start.current = { spread: spread(event), zoom };
    },
    onTouchMove: (event: GestureResponderEvent) => {
      const now = spread(event);
      const { spread: first, zoom: before } = start.current;
      if (now && first) setZoom(Math.min(MOST_ZOOM, Math.max(1, (before * now) / first)));
    },
  };
  return { zoom, pinch, reset: () => setZoom(1) };
}
