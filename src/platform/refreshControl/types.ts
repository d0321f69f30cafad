import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface RefreshControlProps {
  readonly refreshing: boolean;
  readonly onRefresh: () => void;
  readonly color: string;
  /** Of the button that browsers have for keyboards and screen readers. Phones announce the pull themselves. */
  readonly label: string;
  /** Both are added by the list. */
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactElement;
}
