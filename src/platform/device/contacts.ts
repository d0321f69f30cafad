/*
 * Reads the phone's contacts and reduces each to an id, one name and plain lists of numbers and
 * addresses. Missing lists become empty ones.
 */
import { Contact, ContactField, getPermissionsAsync, requestPermissionsAsync } from 'expo-contacts';
import { toPermissionStatus } from '../permissions/permissionStatus';
import { whileAsking } from '../permissions/whileAsking';
import type { Contacts } from './contacts.types';

/**
 * Only these details are requested, so whatever `list` takes from a contact must be named here
 * too.
 */
const fields = [
  ContactField.FULL_NAME,
  ContactField.GIVEN_NAME,
  ContactField.FAMILY_NAME,
  ContactField.PHONES,
  ContactField.EMAILS,
] as const;

/**
 * Drops null, undefined and empty texts, and narrows the type to string.
 */
const isGiven = (value?: string | null): value is string => !!value;

export const contacts: Contacts = {
  permission: {
    check: async () => toPermissionStatus(await getPermissionsAsync()),
    request: async () => toPermissionStatus(await whileAsking(requestPermissionsAsync())),
  },
  async list() {
    const found = await Contact.getAllDetails(fields);
    return found.map(({ id, fullName, givenName, familyName, phones, emails }) => ({
      id,
      name: fullName || `${givenName ?? ''} ${familyName ?? ''}`,
      phones: (phones ?? []).map(({ number }) => number).filter(isGiven),
      emails: (emails ?? []).map(({ address }) => address).filter(isGiven),
    }));
  },
};
