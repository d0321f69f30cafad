import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface ShakeProps {
  readonly isShaking: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

export const SHAKE_MS = 400;
/** The offset to the right at the end of each step, in points. */
export const shakeSteps = [10, -10, 10, 0] as const;
