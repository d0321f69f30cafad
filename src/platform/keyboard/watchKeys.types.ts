/** Calls the listener at each key, whatever has the focus, until the result is called. */
export type WatchKeys = (onKey: () => void) => () => void;
