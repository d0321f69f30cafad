/** Calls `onStep` when the left (-1) or right (1) arrow key is pressed, wherever the focus is. */
export type UseArrowKeys = (onStep: (step: -1 | 1) => void) => void;
