import type { RefObject } from 'react';

/** A long list that draws only the rows in sight. */
interface LongList {
  getScrollableNode(): unknown;
}

/** Screen readers and the Tab key take the rows from top to bottom. */
export type UseReadingOrder = (list: RefObject<LongList | null>, rows: readonly unknown[]) => void;
