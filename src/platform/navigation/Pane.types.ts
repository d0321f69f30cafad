import type { ReactNode } from 'react';

/** First rendered when it is shown. When hidden, it keeps its size, so that lists keep their position. */
export interface PaneProps {
  readonly isShown: boolean;
  readonly children: ReactNode;
}
