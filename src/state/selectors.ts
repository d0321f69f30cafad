import { applicationSelectors } from './application';
import { userSelectors } from './user';

/** Each reads one field of one slice, as stored. */
export const selectors = { ...applicationSelectors, ...userSelectors };
