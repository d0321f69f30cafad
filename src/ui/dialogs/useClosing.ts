import { useRef, useState } from 'react';
import { back } from '@/services/navigation';

/**
 * Closes a dialog once what was entered has been handed over. If that takes a promise, the dialog waits for it,
 * and stays open with its text if the promise resolves to false.
 */
export function useClosing(componentId: string) {
  const isRunning = useRef(false);
  const [busy, setBusy] = useState(false);

  async function closeAfter(handOver: () => unknown) {
    if (isRunning.current) return;
    isRunning.current = true;
    const answer = handOver();
    const isWaiting = answer instanceof Promise;
    if (isWaiting) setBusy(true);
    const isKept = !isWaiting || (await answer.catch(() => false)) !== false;
    isRunning.current = false;
    if (isWaiting) setBusy(false);
    if (isKept) back(componentId);
  }
  return { busy, closeAfter };
}
