import type { ReactNode } from 'react';

/** What is pressed within leaves the focus, and with it the keyboard, where it is. */
export interface KeepFocusProps {
  readonly children: ReactNode;
}
