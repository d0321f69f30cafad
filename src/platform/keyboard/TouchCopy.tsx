/*
 * Hides the copy from screen readers while it can still be touched.
 */
import { View } from 'react-native';
import type { TouchCopyProps } from './TouchCopy.types';

export const TouchCopy = ({ children }: TouchCopyProps) => <View aria-hidden>{children}</View>;
