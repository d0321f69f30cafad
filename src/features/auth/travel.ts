import { notify } from '@/services/crashReporter';
import { tellFailure } from '@/services/failures';
import { hideSpinner, isSpinning, showSpinner } from '@/services/overlays';

export type Next = () => unknown;

/**
 * A stretch of a road: its calls, behind the spinner, and then what they lead to. A failure is told, and leaves
 * the person where they were. What creates something is not repeatable.
 */
export async function travel(calls: () => Promise<Next | undefined>, isRepeatable = true) {
  // A second tap may come before the spinner covers the screen.
  if (isSpinning()) return;
  let next: Next | undefined;
  showSpinner();
  try {
    next = await calls();
  } catch (error) {
    notify(error);
    tellFailure(error, isRepeatable);
  } finally {
    hideSpinner();
  }
  next?.();
}
