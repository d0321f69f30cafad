/*
 * Exports undefined in place of a function, so callers must check first.
 */
import type { ShowActionSheet } from './actionSheet.types';

export const systemActionSheet: ShowActionSheet | undefined = undefined;
