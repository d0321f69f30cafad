import { useEffect, useEffectEvent } from 'react';
import { listen } from '@/platform/navigation';

/** Calls back when the user returns from another screen. Under a modal this one stayed visible. */
export function useReappearance(componentId: string, onReappearance: () => void) {
  const tell = useEffectEvent(onReappearance);
  useEffect(() => {
    // The screen has only just opened.
    let isSeen = true;
    return listen(event => {
      if (event.type === 'modalDismissed') isSeen = true;
      if (event.type !== 'didAppear') return;
      if (event.id === componentId && !isSeen) tell();
      isSeen = false;
    });
  }, [componentId]);
}
