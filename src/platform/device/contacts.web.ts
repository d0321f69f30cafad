import type { Contacts } from './contacts.types';

/** Web pages have no access to contacts. */
export const contacts: Contacts = {
  permission: { check: async () => 'unavailable', request: async () => 'unavailable' },
  list: async () => [],
};
