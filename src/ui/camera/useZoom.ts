import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { MAX_ZOOM } from '@/platform/camera/types';

function spread({ nativeEvent: { touches } }: GestureResponderEvent) {
  const [one, other] = touches;
  return one && other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : 0;
}

/** Zooms in while two fingers move apart. */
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
      if (now && first) setZoom(Math.min(MAX_ZOOM, Math.max(1, (before * now) / first)));
    },
  };
  return { zoom, pinch, reset: () => setZoom(1) };
}
