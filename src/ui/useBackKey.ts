import { use, useEffect, useEffectEvent } from 'react';
import { navigation } from '@/platform/navigation';
import { ComponentId } from './ComponentId';

interface Handler {
  readonly press: () => void;
  readonly isUnsaved: boolean;
}
const handlers = new Map<string, readonly Handler[]>();

function setHandlers(componentId: string, next: readonly Handler[]) {
  if (next.length) handlers.set(componentId, next);
  else handlers.delete(componentId);
  navigation.mergeOptions(componentId, {
    onBack: next.at(-1)?.press,
    isUnsaved: next.some(({ isUnsaved }) => isUnsaved),
  });
}

/**
 * Handles the back key if the screen around must not simply close. While there is no `onPress`, it does. Of several
 * parts of a screen, the one that was last to ask for the key gets it.
 */
export function useBackKey(onPress?: () => unknown, isUnsaved = false) {
  const componentId = use(ComponentId);
  const press = useEffectEvent(() => onPress?.());
  const isHandled = Boolean(onPress);
  useEffect(() => {
    if (!isHandled) return;
    const handler = { press: () => void press(), isUnsaved };
    const others = () => (handlers.get(componentId) ?? []).filter(one => one !== handler);
    setHandlers(componentId, [...others(), handler]);
    return () => setHandlers(componentId, others());
  }, [componentId, isHandled, isUnsaved]);
}
