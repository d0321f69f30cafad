import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface ShakeProps {
  readonly isShaking: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

export const SHAKE_MS = 400;
/** Where it stands at the end of each quarter, in points to the right. */
export const shakeSteps = [10, -10, 10, 0] as const;
