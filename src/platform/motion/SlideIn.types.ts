import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SlideInProps {
  /** Where it slides in from and out to: the lower edge, or its own upper right corner. */
  readonly from: 'bottom' | 'corner';
  readonly isLeaving?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

/** The durations, in milliseconds. */
export const slideMs = {
  bottom: { coming: 150, leaving: 150 },
  corner: { coming: 100, leaving: 250 },
} as const;
