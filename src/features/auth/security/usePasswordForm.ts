/*
 * Holds the fields of the password form, checks them and sends the new password. `save` goes
 * through `check`, then `setPassword`, and on success `leave` closes the form and tells that
 * 'protection' has changed. `isNew` takes the old password out of both the checks and the request.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as Account } from '@/messages/account';
import { Messages } from '@/messages/security';
import { getShown } from '@/platform/navigation';
import { tellStored } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import { back, gotoRoute } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import type { FieldsOf } from '@/services/rest/endpoints';
import { postRequest } from '@/services/rest/restClient';
import { isUnclear } from '@/services/rest/restError';
import { selectors } from '@/state';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';

type PasswordFields = FieldsOf<'auth/set-password'>;

/** Without an answer, only the new password itself can tell whether it counts by now. */
async function setPassword(request: PasswordFields) {
  const send = (body: PasswordFields) => postRequest('auth/set-password', body, { quiet: true });
  const { password } = request;
  // Suppose 'one' is to become 'two' and the answer gets lost. The second request then gives 'two'
  // as both old and new password: if it is accepted, the change had arrived and the call counts as
  // done. A clear refusal skips this trial and is thrown at once.
  await send(request).catch(async error => {
    if (!isUnclear(error)) throw error;
    await send({ type: 'reset', password, old_password: password }).catch(() => {
      // The first error is the one to show; the trial's refusal would be about an old password
      // that the user never entered.
      throw error;
    });
  });
}

const empty = { old: '', password: '', repeated: '' };

/** The fields of a new password, and the one that it replaces unless the account `isNew` to passwords. */
export function usePasswordForm(componentId: string, isNew: boolean) {
  const { formatMessage } = useIntl();
  const center = useSelector(selectors.getSecurityCenterComponentId);
  const [typed, setTyped] = useState(empty);
  const { busy, submit } = useSubmit();
  const { old, password, repeated } = typed;
  const blank = formatMessage(Messages.change_password_notification);
  // A falsy entry means no error. An empty repetition gets the notice about blanks, and only a
  // filled one that differs gets the notice about the mismatch.
  const { errors, check } = useChecks({
    old: !isNew && !old && blank,
    password: !password && blank,
    repeated:
      (!repeated && blank) || (repeated !== password && formatMessage(Messages.change_password_wrong)),
  });

  function leave() {
    // Returns to the security center if it is still among the open layouts, past whatever lies
    // between; otherwise only this screen closes.
    if (center && getShown().layouts.has(center)) gotoRoute('POP_TO', { componentId: center });
    else back(componentId);
    tellStored('protection');
  }

  async function save() {
    if (!check()) return;
    const request = isNew ? { type: 'new', password } : { type: 'reset', password, old_password: old };
    await submit(() => setPassword(request), {
      onSent() {
        const done = isNew ? Account.create_password_successfully : Messages.change_password_successfully;
        showBriefMessage(formatMessage(done));
        leave();
      },
    });
  }

  return {
    typed,
    errors,
    busy,
    save,
    // Builds on the held state instead of `typed`, so that two changes before the next render
    // don't undo each other.
    change: (field: keyof typeof empty) => (text: string) => setTyped(held => ({ ...held, [field]: text })),
  };
}
