/*
 * Phones are taken to write with a screen keyboard in every case.
 */
import type { HasScreenKeyboard } from './hasScreenKeyboard.types';

export const hasScreenKeyboard: HasScreenKeyboard = () => true;
