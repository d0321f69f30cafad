/*
 * Keeps one ordered table of sign-in methods and filters it down to those on offer. The
 * `MethodKey` type is derived from the same table, so a new entry extends the type as well.
 */
import { IconApple, IconAzure, IconEmail, IconFacebook, IconGoogle, IconMobilePhone } from '@/icons/signIn';
import { Messages } from '@/messages/auth';
import { Messages as Common } from '@/messages/common';
import { isOffered } from './social';

const all = [
  { key: 'phone', label: Common.phone_number, Icon: IconMobilePhone },
  { key: 'email', label: Common.email, Icon: IconEmail },
  { key: 'facebook', label: Messages.facebook, Icon: IconFacebook },
  { key: 'gmail', label: Messages.gmail, Icon: IconGoogle },
  { key: 'apple', label: Messages.apple, Icon: IconApple },
  { key: 'azure', label: Messages.azure, Icon: IconAzure },
] as const;

export type MethodKey = (typeof all)[number]['key'];
type Contact = 'phone' | 'email';

/**
 * As a type guard it also narrows the key: in the filter below, `isOffered` receives the provider
 * keys alone, while phone and email pass without being asked about.
 */
export const isContact = (key: MethodKey): key is Contact => key === 'phone' || key === 'email';

/** The sign-in methods that this build and this device support. */
export const getMethods = () => all.filter(({ key }) => isContact(key) || isOffered(key));
