import { useKeys } from './useKeys';

/** Calls `onStep` when the left (-1) or right (1) arrow key is pressed. */
export const useArrowKeys = (onStep: (step: -1 | 1) => void) =>
  useKeys({ ArrowLeft: () => onStep(-1), ArrowRight: () => onStep(1) });
