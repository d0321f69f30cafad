/*
 * Moves its children with a CSS transition. Without `by`, the transition goes along with the
 * transform, so they jump back.
 */
import { SHIFT_MS, type ShiftProps } from './Shift.types';

export const Shift = ({ by, children }: ShiftProps) => (
  <div
    style={
      by === undefined
        ? undefined
        : { transform: `translateY(${by}px)`, transition: `transform ${SHIFT_MS}ms` }
    }
  >
    {children}
  </div>
);
