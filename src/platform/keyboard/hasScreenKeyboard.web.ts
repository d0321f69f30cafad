/*
 * Takes a coarse main pointer, such as a finger, as the sign; asked anew at each call.
 */
import type { HasScreenKeyboard } from './hasScreenKeyboard.types';

export const hasScreenKeyboard: HasScreenKeyboard = () => matchMedia('(pointer: coarse)').matches;
