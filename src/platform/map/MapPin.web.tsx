import type { Map as LeafletMap } from 'leaflet';
import { useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import type { MapPinProps } from './types';
import { useMarker } from './useMarker';

const ROOM = 8;

/** How far the map has to move, in one direction, to show all of the callout. */
const missing = (start: number, end: number, from: number, to: number) =>
  Math.min(0, start - ROOM - from) || Math.max(0, end + ROOM - to);

function bringIntoView(callout: HTMLElement, map: LeafletMap) {
  const box = callout.getBoundingClientRect();
  const frame = map.getContainer().getBoundingClientRect();
  const across = missing(box.left, box.right, frame.left, frame.right);
  const down = missing(box.top, box.bottom, frame.top, frame.bottom);
  if (across || down) map.panBy([across, down]);
}

export function MapPin(props: MapPinProps) {
  const { callout, children } = props;
  const { holder, map, isOpen } = useMarker(props);
  const bubble = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    if (isOpen && map && bubble.current) bringIntoView(bubble.current, map);
  }, [isOpen, map]);
  return createPortal(
    <>
      {isOpen && callout && (
        <div ref={bubble} style={above}>
          {callout}
        </div>
      )}
      {children}
    </>,
    holder,
  );
}

const above = {
  position: 'absolute',
  bottom: '100%',
  left: '50%',
  width: 'max-content',
  transform: 'translateX(-50%)',
  cursor: 'auto',
} as const;
