import type { ReactNode } from 'react';

export interface ShiftProps {
  /** How far the content lies below its place. Undefined returns it there at once, without a movement. */
  readonly by?: number;
  readonly children: ReactNode;
}

export const SHIFT_MS = 150;
