/*
 * Answers the same without asking the browser: permission unavailable, nobody listed.
 */
import type { Contacts } from './contacts.types';

/** Pages know nobody. */
export const contacts: Contacts = {
  permission: { check: async () => 'unavailable', request: async () => 'unavailable' },
  list: async () => [],
};
