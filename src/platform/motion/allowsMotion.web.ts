/*
 * Asks the browser anew at each call, so a changed setting counts from then on.
 */
import type { AllowsMotion } from './allowsMotion.types';

export const allowsMotion: AllowsMotion = () => !matchMedia('(prefers-reduced-motion: reduce)').matches;
