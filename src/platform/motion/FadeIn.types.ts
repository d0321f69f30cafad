import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface FadeInProps {
  /** Milliseconds to wait first, so that something that is soon gone never flashes up. */
  readonly after?: number;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}
