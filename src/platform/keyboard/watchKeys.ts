import type { WatchKeys } from './watchKeys.types';

/** Phones only tell keys to the field that is written into, and nothing scrolls without a touch. */
export const watchKeys: WatchKeys = () => () => {};
