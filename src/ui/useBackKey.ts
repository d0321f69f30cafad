import { useEffect, useEffectEvent } from 'react';
import { navigation } from '@/platform/navigation';

/** Handles the back key for a screen that must not simply close. While there is no `onPress`, it does. */
export function useBackKey(componentId: string, onPress?: () => unknown) {
  const press = useEffectEvent(() => onPress?.());
  const isHandled = Boolean(onPress);
  useEffect(() => {
    if (!isHandled) return;
    navigation.mergeOptions(componentId, { onBack: () => press() });
    return () => navigation.mergeOptions(componentId, { onBack: undefined });
  }, [componentId, isHandled]);
}
