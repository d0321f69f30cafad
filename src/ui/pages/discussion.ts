import { createContext } from 'react';

/** The page of a discussion, which lies below the record. */
export const Discussion = createContext({
  /** Called whenever the discussion has another place or size. */
  place(_top: number) {},
  /** Scrolls to the discussion as soon as it has grown by what somebody has just added. */
  reveal() {},
  /** Scrolls to what must not be missed above the record. */
  showTop() {},
});
