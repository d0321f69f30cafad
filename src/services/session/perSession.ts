import { getSession } from '.';

/** For what the next user must not find: each session begins with a new one. */
export function perSession<T>(create: () => T) {
  const kept = new WeakMap<object, T>();
  return () => {
    const session = getSession();
    const value = kept.get(session) ?? create();
    kept.set(session, value);
    return value;
  };
}
