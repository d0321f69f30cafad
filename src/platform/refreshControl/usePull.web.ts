import { type TouchEvent, useRef, useState } from 'react';

/** How far a finger pulls until letting go loads the list. */
const FAR_ENOUGH = 96;

const fingerOf = ({ touches }: TouchEvent) => touches[0]?.clientY ?? 0;

/** For the parent of a list, its last child: follows a finger that pulls the list down from its very start. */
export function usePull(onPulled: () => void) {
  const start = useRef<number>(undefined);
  const [distance, setDistance] = useState(0);
  const handlers = {
    onTouchStart(event: TouchEvent<HTMLElement>) {
      const isAtStart = (event.currentTarget.lastElementChild?.scrollTop ?? 0) <= 0;
      start.current = isAtStart && event.touches.length === 1 ? fingerOf(event) : undefined;
    },
    onTouchMove(event: TouchEvent) {
      if (start.current === undefined) return;
      setDistance(Math.min(FAR_ENOUGH, Math.max(0, fingerOf(event) - start.current)));
    },
    onTouchEnd() {
      setDistance(0);
      if (distance === FAR_ENOUGH) onPulled();
    },
    onTouchCancel: () => setDistance(0),
  };
  return { progress: distance / FAR_ENOUGH, handlers };
}
