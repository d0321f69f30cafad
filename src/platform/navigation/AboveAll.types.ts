import type { ReactNode } from 'react';

export interface AboveAllProps {
  /** Whether a screen reader stays inside, as it must in a dialog. */
  readonly isModal: boolean;
  readonly children: ReactNode;
}
