/*
 * Answers yes at every call, without consulting any setting.
 */
import type { AllowsMotion } from './allowsMotion.types';

export const allowsMotion: AllowsMotion = () => true;
