/*
 * Adds nothing to a view's style here: there is no browser page that could be enlarged instead.
 */
import type { OwnPinch } from './ownPinch.types';

export const ownPinch: OwnPinch = {};
