import { useEffect, useState } from 'react';
import { RefreshControl as NativeRefreshControl, Platform } from 'react-native';
import type { RefreshControlProps } from './types';

/**
 * Loads a list again when it is pulled down. Passed to a list as its `refreshControl`. iPhones move the rows to make room
 * for the sign of a load, also below a finger: there, only who has pulled sees it.
 */
export function RefreshControl({ color, label: _, refreshing, onRefresh, ...props }: RefreshControlProps) {
  const [isPulled, setPulled] = useState(false);
  useEffect(() => {
    if (!refreshing) setPulled(false);
  }, [refreshing]);
  function pull() {
    setPulled(true);
    onRefresh();
  }
  return (
    <NativeRefreshControl
      colors={[color]}
      tintColor={color}
      refreshing={refreshing && (isPulled || Platform.OS !== 'ios')}
      onRefresh={pull}
      {...props}
    />
  );
}
