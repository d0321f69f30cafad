import type { RefObject } from 'react';

/** A long list that draws only the rows in sight. */
interface LongList {
  getScrollableNode(): unknown;
}

/** Makes screen readers and the Tab key go through the rows from top to bottom. */
export type UseReadingOrder = (list: RefObject<LongList | null>, rows: readonly unknown[]) => void;
