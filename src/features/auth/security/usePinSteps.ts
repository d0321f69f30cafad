/*
 * Takes a PIN through its steps: `enter` hands each entered code to the answer of the current
 * step, which moves on, stays or calls `onDone`. 'old_password' leads to 'new_password' and
 * 'confirm_password', while 'turn_off' is done after one right PIN. Between the last two steps the
 * new PIN waits in the Redux state, and it is stored only when the repetition matches.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Messages as Lock } from '@/messages/appLock';
import { Messages } from '@/messages/security';
import { storage } from '@/platform/storage';
import { toMinutes } from '@/services/dates/stopwatch';
import { makeRoom, showBriefMessage } from '@/services/notices';
import { notify } from '@/services/reporting/crashReporter';
import { StorageKeys } from '@/services/storageKeys';
import { actions, selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { getPinPause, isPin, keepPin } from '../pin';

type PinStep = 'turn_off' | 'old_password' | 'new_password' | 'confirm_password';

/** The PIN comes first: a lock that is on without one could never be opened. */
async function startLock(pin: string) {
  await keepPin(pin);
  // Null means that no minutes are stored yet. Somebody who changes the PIN keeps their own value,
  // say '5'.
  if ((await storage.getItem(StorageKeys.LOCKSCREEN_MINUTES)) === null)
    await storage.setItem(StorageKeys.LOCKSCREEN_MINUTES, '1');
  await storage.setItem(StorageKeys.IS_LOCK_SCREEN, 'true');
}

/** The current PIN if there is one, then the new one, twice. */
export function usePinSteps(first: PinStep, onDone: () => void) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const chosen = useSelector(selectors.getLockScreenPassword);
  const [step, setStep] = useState(first);
  const [pin, onChangePin] = useState('');

  // A wrong PIN gives undefined, after the message has been shown, so callers simply stop. The
  // pause is asked for after the try and, if there is one, shown in minutes.
  async function isCurrent(entered: string) {
    if (await isPin(entered)) return true;
    const pause = await getPinPause();
    showBriefMessage(
      pause
        ? formatMessage(Lock.pin_pause, { time: toMinutes(pause) })
        : formatMessage(Messages.old_pasword_failed),
    );
  }

  const answers: Readonly<Record<PinStep, (entered: string) => unknown>> = {
    async turn_off(entered) {
      if (!(await isCurrent(entered))) return;
      await storage.setItem(StorageKeys.IS_LOCK_SCREEN, 'false');
      onDone();
    },
    async old_password(entered) {
      if (await isCurrent(entered)) setStep('new_password');
    },
    new_password(entered) {
      dispatch(actions.changeLockScreenPassword(entered));
      setStep('confirm_password');
    },
    async confirm_password(entered) {
      // A mismatch leaves both the step and the chosen PIN alone, so only the repetition has to be
      // typed again.
      if (entered !== chosen)
        return showBriefMessage(formatMessage(Messages.global_modal_input_and_otp_failed_confirm));
      await startLock(entered);
      // Comes after the storing: if that throws, `chosen` is still there and the confirmation can
      // be tried again.
      dispatch(actions.changeLockScreenPassword());
      onDone();
    },
  };

  async function enter(entered: string) {
    onChangePin('');
    // It was about the last try.
    makeRoom();
    try {
      // The await matters: without it, a rejection from a step's storage calls would escape this
      // catch.
      await answers[step](entered);
    } catch (error) {
      notify(error);
      showBriefMessage(formatMessage(Messages.pin_not_stored));
    }
  }

  return { step, pin, onChangePin, enter };
}
