import { useRef, useState } from 'react';
import { type SlideInProps, slideMs } from '@/platform/motion/SlideIn.types';
import { back } from '@/services/navigation';

/** Closes the menu before the selected action runs, because that may open another screen. */
export function useMenu(from: SlideInProps['from'], componentId: string) {
  const isClosed = useRef(false);
  const [isLeaving, setLeaving] = useState(false);

  function close(callback?: () => void) {
    if (isClosed.current) return;
    isClosed.current = true;
    setLeaving(true);
    setTimeout(() => {
      back(componentId);
      if (callback) setTimeout(callback);
    }, slideMs[from].leaving);
  }

  return { isLeaving, close };
}
