import { useEffect, useLayoutEffect } from 'react';
import { listen, navigation, type TopBar } from '@/platform/navigation';

/** Sets a screen's title and buttons, on top of the options that it was opened with. */
export const useTopBar = (componentId: string, topBar: TopBar) =>
  useLayoutEffect(() => navigation.mergeOptions(componentId, { topBar }), [componentId, topBar]);

/** Calls `onPress` with the id of the button in the top bar that was pressed. */
export const useTopBarPress = (componentId: string, onPress: (button: string) => void) =>
  useEffect(
    () =>
      listen(event => {
        if (event.type === 'buttonPressed' && event.id === componentId) onPress(event.button);
      }),
    [componentId, onPress],
  );
