/** Calls the listener at each key, whatever has the focus, and when something scrolls, until the result is called. */
export type WatchKeys = (onKey: () => void) => () => void;
