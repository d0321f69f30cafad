import type { WatchKeys } from './watchKeys.types';

/** Phones only tell the field that is written into. */
export const watchKeys: WatchKeys = () => () => {};
