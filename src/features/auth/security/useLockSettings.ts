/*
 * Loads the settings of the lock and offers the ways to change them. Each successful write is told
 * as 'protection', and hearing that makes the hook load again and dispatch the check for the lock
 * screen. Steps that need a PIN only open its screen and store nothing here.
 */
import { useDispatch } from 'react-redux';
import { readLock } from '@/effects/session/appLock';
import { Messages } from '@/messages/common';
import { storage } from '@/platform/storage';
import { tellStored, useStored } from '@/records/stored';
import { useLoad } from '@/records/useLoad';
import { gotoRoute, type ScreenProps } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { notify } from '@/services/reporting/crashReporter';
import { StorageKeys } from '@/services/storageKeys';
import { actions } from '@/state';
import { useIntl } from '@/ui/intl';

/** The settings of the lock, which stay on this device. */
export function useLockSettings() {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const { data, retry } = useLoad(readLock, 'settings');

  useStored('protection', () => {
    retry();
    dispatch(actions.checkShowLockScreeen());
  });

  // Listeners hear of a change only after the write has succeeded. A failed write is reported and
  // shown, and the returned promise still resolves, so callers need no catch.
  const store = (key: string, value: string) =>
    storage.setItem(key, value).then(
      () => tellStored('protection'),
      error => {
        notify(error);
        showBriefMessage(formatMessage(Messages.something_wrong));
      },
    );

  const askForPin = (type: ScreenProps['LOCK_SCREEN_MODAL_PASSWORD']['type']) =>
    gotoRoute('LOCK_SCREEN_MODAL_PASSWORD', { type });

  return {
    settings: data,
    changePin: () => askForPin('old_password'),
    toggle(isOn: boolean) {
      if (!data?.hasPin) return askForPin('new_password');
      // With a PIN in place, turning on is stored at once, but turning off must first pass the PIN
      // screen.
      return isOn ? store(StorageKeys.IS_LOCK_SCREEN, 'true') : askForPin('turn_off');
    },
    setMinutes: (minutes: string) => store(StorageKeys.LOCKSCREEN_MINUTES, minutes),
  };
}
