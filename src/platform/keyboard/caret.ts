import type { KeepCaret } from './caret.types';

/** Phones do that by themselves. */
export const keepCaret: KeepCaret = {};
