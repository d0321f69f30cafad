/*
 * Collects the digits of a PIN and passes them to `isPin` when the last one arrives. Success
 * dispatches the action that hides the lock. Failure sets `isWrong`, which starts the timer that
 * clears the digits and also makes `usePinPause` look again. Until that timer fires the digits
 * stay complete, and this is what blocks further typing.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { attempt } from '@/effects/attempt';
import { Messages } from '@/messages/appLock';
import { SHAKE_MS } from '@/platform/motion/Shake.types';
import { makeRoom, showBriefMessage } from '@/services/notices';
import { actions } from '@/state';
import { useIntl } from '@/ui/intl';
import { isPin, PIN_LENGTH } from '../pin';
import { usePinPause } from './usePinPause';

/** Checks the PIN as soon as it is complete. A wrong one shakes and is cleared. */
export function usePinEntry() {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const [digits, setDigits] = useState('');
  const [isWrong, setWrong] = useState(false);
  const pause = usePinPause(isWrong);

  useEffect(() => {
    if (!isWrong) return;
    const timer = setTimeout(() => {
      setDigits('');
      setWrong(false);
    }, SHAKE_MS);
    return () => clearTimeout(timer);
  }, [isWrong]);

  async function check(pin: string) {
    if (await attempt(() => isPin(pin), false)) {
      makeRoom();
      return dispatch(actions.hideModalLockScreen());
    }
    setWrong(true);
    showBriefMessage(formatMessage(Messages.lock_screen_password_not_correct));
  }

  return {
    count: digits.length,
    isWrong,
    pause,
    enter(digit: string) {
      // The last try is still being checked, or shown to be wrong.
      if (digits.length === PIN_LENGTH || pause) return;
      // With "258" typed, "0" gives "2580". The new string goes to `check` directly, because
      // `digits` keeps its old value until the next render.
      const entered = digits + digit;
      setDigits(entered);
      if (entered.length === PIN_LENGTH) void check(entered);
    },
    // A complete PIN can't be shortened, so the digits stay put while it is checked.
    deleteLast: () => digits.length < PIN_LENGTH && setDigits(digits.slice(0, -1)),
  };
}
