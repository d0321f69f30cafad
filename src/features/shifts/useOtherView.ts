import { useRef } from 'react';
import { refresh } from '@/ui/refresh';
import { useReappearance } from '@/ui/useReappearance';

/** For schedules that open another view of the same shifts: what was changed there shows here after the return. */
export function useOtherView(componentId: string) {
  const isAway = useRef(false);
  useReappearance(componentId, () => {
    if (isAway.current) refresh();
    isAway.current = false;
  });
  return (open: () => unknown) => {
    isAway.current = true;
    open();
  };
}
