import type { UseArrowKeys } from './useArrowKeys.types';

/** Phones have none. */
export const useArrowKeys: UseArrowKeys = () => {};
