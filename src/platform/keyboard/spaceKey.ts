import type { SpaceKey } from './spaceKey.types';

/** Phones need no help with it. */
export const spaceKey: SpaceKey = {};
