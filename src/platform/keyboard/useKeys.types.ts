/** What each key does, by its name in browsers, wherever the focus is. */
export type UseKeys = (actions: Readonly<Record<string, () => void>>) => void;
