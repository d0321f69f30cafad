import type { ReactNode } from 'react';

/** A second copy of something, to be touched. Screen readers and the Tab key go to the first one. */
export interface TouchCopyProps {
  readonly children: ReactNode;
}
