import { useRef } from 'react';
import { back } from '@/services/navigation';

/** Goes back from a dialog that was opened as a screen: once, for a second step would close the screen below. */
export function useClose(componentId?: string) {
  const closed = useRef(false);
  return () => {
    if (closed.current) return;
    closed.current = true;
    back(componentId);
  };
}
