import type { WatchUse } from './watchUse.types';

/** Phones only tell keys to the field that is written into, and nothing scrolls without a touch. */
export const watchUse: WatchUse = () => () => {};
