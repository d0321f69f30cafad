import type { UseCovered } from './useCovered.types';

/** On phones `KeyboardAvoidingView` knows it. */
export const useCovered: UseCovered = () => 0;
