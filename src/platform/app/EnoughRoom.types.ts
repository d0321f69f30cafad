import type { ReactNode } from 'react';

/** In a window that is too low for a bar, a list and a foot, all of them scroll along. */
export interface EnoughRoomProps {
  readonly children: ReactNode;
}
