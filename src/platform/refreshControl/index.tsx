import { RefreshControl as NativeRefreshControl } from 'react-native';
import type { RefreshControlProps } from './types';

/** Loads a list again when it is pulled down. Passed to a list as its `refreshControl`. */
export const RefreshControl = ({ color, label: _, ...props }: RefreshControlProps) => (
  <NativeRefreshControl colors={[color]} tintColor={color} {...props} />
);
