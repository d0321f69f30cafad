import type { OwnPinch } from './ownPinch.types';

/** Otherwise the browser enlarges the whole page. */
export const ownPinch = { touchAction: 'pan-x pan-y' } as OwnPinch;
