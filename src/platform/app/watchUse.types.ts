/** Calls the listener when somebody types or scrolls, whatever has the focus, until the result is called. */
export type WatchUse = (onUse: () => void) => () => void;
