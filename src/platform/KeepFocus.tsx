import type { KeepFocusProps } from './KeepFocus.types';

/** Buttons take no focus on phones. */
export const KeepFocus = ({ children }: KeepFocusProps) => children;
