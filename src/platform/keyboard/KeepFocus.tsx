import type { KeepFocusProps } from './KeepFocus.types';

/** On phones, buttons don't take the focus. */
export const KeepFocus = ({ children }: KeepFocusProps) => children;
