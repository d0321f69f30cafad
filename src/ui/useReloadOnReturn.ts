import { useEffect, useEffectEvent } from 'react';
import { navigation } from '@/platform/navigation';

/** Loads a screen again when `returnAndReload` has led back to it. */
export function useReloadOnReturn(componentId: string, is_reload: unknown, reload: () => void) {
  const load = useEffectEvent(reload);
  useEffect(() => {
    if (!is_reload) return;
    load();
    navigation.updateProps(componentId, { is_reload: 0 });
  }, [is_reload, componentId]);
}
