import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface FadeInProps {
  /** Milliseconds before anything shows, so that what is over sooner never flashes. */
  readonly after?: number;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}
