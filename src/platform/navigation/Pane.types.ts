import type { ReactNode } from 'react';

/** Made when it is first shown. While it isn't, it stays mounted at its full size, so that lists keep their place. */
export interface PaneProps {
  readonly isShown: boolean;
  readonly children: ReactNode;
}
