import { notify } from '@/services/reporting/crashReporter';

const LIMIT_MS = 5_000;

/** Runs a step that must not block what follows: if it fails or takes too long, resolves to the fallback. */
export const attempt = <T, F = undefined>(step: () => T | Promise<T>, fallback?: F, limitMs = LIMIT_MS) =>
  new Promise<T | F>(resolve => {
    const settle = (result: T | F) => {
      clearTimeout(timer);
      resolve(result);
    };
    const timer = setTimeout(settle, limitMs, fallback);
    new Promise<T>(start => start(step())).then(settle, error => {
      notify(error);
      settle(fallback as F);
    });
  });
