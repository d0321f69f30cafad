import type { Described } from './described.types';

export const described: Described = (_, accessibilityHint) => ({ accessibilityHint });
