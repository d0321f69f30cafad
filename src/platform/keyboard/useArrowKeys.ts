import type { UseArrowKeys } from './useArrowKeys.types';

/** Phones have no arrow keys. */
export const useArrowKeys: UseArrowKeys = () => {};
