import { useEffect, useEffectEvent } from 'react';
import { navigation } from '@/platform/navigation';

/** For a screen that must not simply close: this runs in place of it, and closes the screen itself. */
export function useBackKey(componentId: string, onPress: () => void) {
  const press = useEffectEvent(onPress);
  useEffect(() => navigation.mergeOptions(componentId, { onBack: () => press() }), [componentId]);
}
