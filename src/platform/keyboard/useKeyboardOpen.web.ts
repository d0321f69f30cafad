import { useCovered } from './useCovered';
import type { UseKeyboardOpen } from './useKeyboardOpen.types';

/** Where the page gets shorter instead, its end stays in sight. */
export const useKeyboardOpen: UseKeyboardOpen = () => useCovered() > 0;
