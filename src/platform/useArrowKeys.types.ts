/** Tells of the arrow keys to the left (-1) and to the right (1), wherever the focus is. */
export type UseArrowKeys = (onStep: (step: -1 | 1) => void) => void;
