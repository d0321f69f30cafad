import type { ReactNode } from 'react';

/** Pressing something in here doesn't move the focus, so the keyboard stays open. */
export interface KeepFocusProps {
  readonly children: ReactNode;
}
