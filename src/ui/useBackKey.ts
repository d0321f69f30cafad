import { useEffect, useEffectEvent } from 'react';
import { navigation } from '@/platform/navigation';

/** Handles the back key for a screen that must not simply close. While there is no `onPress`, it does. */
export function useBackKey(componentId: string, onPress?: () => void) {
  const press = useEffectEvent(() => onPress?.());
  const isHandled = Boolean(onPress);
  useEffect(
    () => navigation.mergeOptions(componentId, { onBack: isHandled ? () => press() : undefined }),
    [componentId, isHandled],
  );
}
