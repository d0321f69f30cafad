import { useLayoutEffect } from 'react';
import { navigation, type TopBar } from '@/platform/navigation';

/** Sets a screen's title and buttons, on top of the options that it was opened with. The buttons go with the caller. */
export function useTopBar(componentId: string, topBar: TopBar) {
  useLayoutEffect(() => navigation.mergeOptions(componentId, { topBar }), [componentId, topBar]);
  useLayoutEffect(
    () => () => navigation.mergeOptions(componentId, { topBar: { rightButtons: [] } }),
    [componentId],
  );
}
