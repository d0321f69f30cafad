import type { KeepCaret, KeepSelected } from './caret.types';

/** Phones do that by themselves. */
export const keepCaret: KeepCaret = {};
export const keepSelected: KeepSelected = () => {};
