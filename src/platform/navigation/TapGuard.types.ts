import type { ReactNode } from 'react';

export const MOMENT_MS = 400;
/** Two taps of a finger at the same place are rarely further apart. */
export const REACH = 24;

/**
 * For a moment after a screen has changed, another tap at the same place does nothing: it was meant for the
 * button that has just gone.
 */
export interface TapGuardProps {
  readonly children: ReactNode;
}
