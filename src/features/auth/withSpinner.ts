import { makeRoom } from '@/services/notices';
import { tellFailure } from '@/services/notices/failures';
import { hideSpinner, isSpinning, showSpinner } from '@/services/notices/overlays';
import { notify } from '@/services/reporting/crashReporter';

export type Next = () => unknown;

/**
 * Runs one step of a sign-in: its calls, behind the spinner, and then whatever they return. A failure is
 * shown and leaves the user where they were. Each step can be taken again: nobody is signed up twice.
 */
export async function withSpinner(calls: () => Promise<Next | undefined>) {
  // A second tap may come before the spinner covers the screen.
  if (isSpinning()) return;
  let next: Next | undefined;
  // It was about the last try.
  makeRoom();
  showSpinner();
  try {
    next = await calls();
  } catch (error) {
    notify(error);
    tellFailure(error, true);
  } finally {
    hideSpinner();
  }
  next?.();
}
