import type { UseKeys } from './useKeys.types';

/** The keyboards of phones only write into fields. */
export const useKeys: UseKeys = () => {};
