/*
 * Runs the form that creates a password for an e-mail address or changes the one it has.
 * `isChange` picks the fields, the checks and the call, while `save` validates, submits and leaves
 * the rest to one of the callbacks. A creation that is refused because the address is taken turns
 * the same form into a change, so the user can go on without reopening it.
 */
import { useState } from 'react';
import { Messages } from '@/messages/account';
import { Messages as Common } from '@/messages/common';
import { useSubmit } from '@/records/useSubmit';
import { back } from '@/services/navigation';
import { announce } from '@/services/notices/announce';
import { eventTrack } from '@/services/reporting/analytics';
import type { RestError } from '@/services/rest/restError';
import { AccountRefusal } from '@/services/session/identityToolkit';
import { useIntl } from '@/ui/intl';
import { changePassword, createPassword } from './passwordAccounts';

export interface InputPasswordProps {
  readonly email: string;
  /** The address already has a password, which is then changed. */
  readonly email_exists?: boolean | number;
  readonly callbackCreate?: () => void;
}

/**
 * Applies to the new password only: 5 characters are refused, 6 pass. The old one just has to be
 * filled in.
 */
const LEAST_LENGTH = 6;
const newFields = ['new_password', 're_enter_password'] as const;
const allFields = ['old_password', ...newFields] as const;
type Field = (typeof allFields)[number];

export function useInputPassword(
  { email, email_exists, callbackCreate }: InputPasswordProps,
  componentId?: string,
) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();
  // The prop is only the starting value: true or 1 begins with a change, 0 or undefined with a
  // creation. Later props have no effect, and `onRefused` may still switch it.
  const [isChange, setChange] = useState(!!email_exists);
  const [typed, setTyped] = useState({ old_password: '', new_password: '', re_enter_password: '' });
  const fields = isChange ? allFields : newFields;

  function onChanged() {
    eventTrack('Event Change Password Success');
    back(componentId);
    announce(formatMessage(Messages.update_password_success));
  }

  function onCreated() {
    back(componentId);
    announce(formatMessage(Messages.create_password_successfully));
    callbackCreate?.();
  }

  function onRefused(refusal: RestError) {
    // Stays false for errors of another kind, which then end in the general branch with their own
    // message, or the common one if it is empty.
    const code = refusal instanceof AccountRefusal && refusal.code;
    if (code === 'auth/wrong-password') return announce(formatMessage(Messages.old_password_wrong));
    if (code !== 'auth/email-already-in-use')
      return announce(refusal.message || formatMessage(Common.something_wrong));
    // What was typed is kept. `fields` now includes old_password, so the next `save` insists on it
    // and then calls changePassword.
    setChange(true);
    announce(formatMessage(Messages.password_exists));
  }

  function save() {
    const { old_password, new_password, re_enter_password } = typed;
    if (fields.some(field => !typed[field])) return announce(formatMessage(Common.please_fill_all_fields_up));
    if (new_password.length < LEAST_LENGTH)
      return announce(formatMessage(Messages.new_password_invalid), formatMessage(Messages.password_length));
    if (re_enter_password !== new_password)
      return announce(formatMessage(Messages.re_enter_password_incorrect));
    if (isChange) {
      eventTrack('Press Change Password');
      submit(() => changePassword(email, old_password, new_password), { onSent: onChanged, onRefused });
    } else {
      eventTrack('Press Create Password');
      submit(() => createPassword(email, new_password), { onSent: onCreated, onRefused });
    }
  }

  const type = (field: Field, text: string) => setTyped({ ...typed, [field]: text });
  return { isChange, fields, typed, type, save, busy };
}
