import { useEffect, useLayoutEffect } from 'react';
import { listen, navigation, type TopBar } from '@/platform/navigation';

/** Lets a screen set its own title and buttons, over those that it was opened with. */
export const useTopBar = (componentId: string, topBar: TopBar) =>
  useLayoutEffect(() => navigation.mergeOptions(componentId, { topBar }), [componentId, topBar]);

/** Tells a screen which of its buttons in the top bar was pressed. */
export const useTopBarPress = (componentId: string, onPress: (button: string) => void) =>
  useEffect(
    () =>
      listen(event => {
        if (event.type === 'buttonPressed' && event.id === componentId) onPress(event.button);
      }),
    [componentId, onPress],
  );
