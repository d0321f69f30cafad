import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Messages } from '@/messages/security';
import { storage } from '@/platform/storage';
import { showBriefMessage } from '@/services/notices';
import { notify } from '@/services/reporting/crashReporter';
import { isPin, keepPin } from '@/services/session/pin';
import { StorageKeys } from '@/services/storageKeys';
import { actions, selectors } from '@/state';
import { useIntl } from '@/ui/intl';

export type PinStep = 'old_password' | 'new_password' | 'confirm_password';

/** The PIN comes first: a lock that is on without one could never be opened. */
async function startLock(pin: string) {
  await keepPin(pin);
  if ((await storage.getItem(StorageKeys.LOCKSCREEN_MINUTES)) === null)
    await storage.setItem(StorageKeys.LOCKSCREEN_MINUTES, '1');
  await storage.setItem(StorageKeys.IS_LOCK_SCREEN, 'true');
}

/** The current PIN if there is one, then the new one, twice. */
export function usePinSteps(first: PinStep, onKept: () => void) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const chosen = useSelector(selectors.getLockScreenPassword);
  const [step, setStep] = useState(first);
  const [pin, onChangePin] = useState('');

  const answers: Readonly<Record<PinStep, (entered: string) => unknown>> = {
    async old_password(entered) {
      if (await isPin(entered)) return setStep('new_password');
      showBriefMessage(formatMessage(Messages.old_pasword_failed));
    },
    new_password(entered) {
      dispatch(actions.changeLockScreenPassword(entered));
      setStep('confirm_password');
    },
    async confirm_password(entered) {
      if (entered !== chosen)
        return showBriefMessage(formatMessage(Messages.global_modal_input_and_otp_failed_confirm));
      await startLock(entered);
      dispatch(actions.changeLockScreenPassword());
      onKept();
    },
  };

  async function enter(entered: string) {
    onChangePin('');
    try {
      await answers[step](entered);
    } catch (error) {
      notify(error);
      showBriefMessage(formatMessage(Messages.pin_not_stored));
    }
  }

  return { step, pin, onChangePin, enter };
}
