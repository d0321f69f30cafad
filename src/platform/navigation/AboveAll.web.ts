/*
 * Renders the children where they are, without a wrapper; `isModal` has no effect here.
 */
import type { AboveAllProps } from './AboveAll.types';

export const AboveAll = ({ children }: AboveAllProps) => children;
