import { useEffect, useEffectEvent } from 'react';
import { navigation } from '@/platform/navigation';

/** Handles the back key for a screen that must not simply close. `onPress` has to close it. */
export function useBackKey(componentId: string, onPress: () => void) {
  const press = useEffectEvent(onPress);
  useEffect(() => navigation.mergeOptions(componentId, { onBack: () => press() }), [componentId]);
}
