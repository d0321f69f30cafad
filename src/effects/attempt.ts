import { notify } from '@/services/crashReporter';

const LIMIT_MS = 5_000;

/** For a step that must not hold up the next: gives the fallback when it fails or doesn't end in time. */
export const attempt = <T, F = undefined>(step: () => T | Promise<T>, fallback?: F) =>
  new Promise<T | F>(resolve => {
    const settle = (result: T | F) => {
      clearTimeout(timer);
      resolve(result);
    };
    const timer = setTimeout(settle, LIMIT_MS, fallback);
    new Promise<T>(start => start(step())).then(settle, error => {
      notify(error);
      settle(fallback as F);
    });
  });
