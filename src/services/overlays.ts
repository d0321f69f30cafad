import type { ReactNode } from 'react';
import { navigation } from '@/platform/navigation';

export interface SystemAlert {
  readonly title?: string;
  readonly content?: ReactNode;
  readonly note?: string;
  readonly okButtonText?: string;
  readonly onPressOkButton?: () => void;
  /** Shown only while no other single alert is; otherwise its button's action runs at once. */
  readonly isSingle?: boolean;
}

export interface SystemConfirm {
  readonly title?: ReactNode;
  readonly content?: ReactNode;
  readonly note?: string;
  readonly modalType?: '' | 'success' | 'warning' | 'error' | 'none';
  /** The confirm button: it stands on the right, filled. */
  readonly leftButtonText?: string;
  readonly onPressLeftButton?: () => void;
  readonly rightButtonText?: string;
  readonly onPressRightButton?: () => void;
  readonly bordered?: boolean;
  /** Whether the back key closes it; neither callback runs then, but `onGoBack`. */
  readonly cancelable?: boolean;
  readonly onGoBack?: () => void;
}

let shown = 0;
let singleAlert: string | undefined;

/** The overlay goes first, then the callback runs; a second press finds nothing to do. */
function closing(id: string) {
  let open = true;
  return (then?: () => void) => () => {
    if (!open) return;
    open = false;
    navigation.dismissOverlay(id);
    then?.();
  };
}

export function showSystemAlert({ onPressOkButton, isSingle, ...props }: SystemAlert) {
  if (isSingle && singleAlert) return onPressOkButton?.();
  const id = `CUSTOM_ALERT_MODAL-${++shown}`;
  if (isSingle) singleAlert = id;
  const settle = closing(id)(() => {
    try {
      onPressOkButton?.();
    } finally {
      if (singleAlert === id) singleAlert = undefined;
    }
  });
  navigation.showOverlay({
    id,
    name: 'CUSTOM_ALERT_MODAL',
    props: { ...props, onPressOkButton: settle },
    onBack: settle,
  });
}

export function showSystemConfirm({
  onPressLeftButton,
  onPressRightButton,
  cancelable = true,
  onGoBack,
  ...props
}: SystemConfirm) {
  const id = `CUSTOM_CONFIRM_MODAL-${++shown}`;
  const close = closing(id);
  navigation.showOverlay({
    id,
    name: 'CUSTOM_CONFIRM_MODAL',
    props: {
      ...props,
      onPressLeftButton: close(onPressLeftButton),
      onPressRightButton: close(onPressRightButton),
    },
    onBack: cancelable ? close(onGoBack) : undefined,
  });
}

/** After a new root no alert may swallow the next one. */
export const forgetSystemAlert = () => {
  singleAlert = undefined;
};

let spinning = false;
export const isSpinning = () => spinning;

export function showSpinner(msg?: string) {
  if (spinning) return;
  spinning = true;
  navigation.showOverlay({ id: 'SPINNER', name: 'SPINNER', props: { msg }, dimAfter: 400 });
}

export function hideSpinner() {
  if (!spinning) return;
  spinning = false;
  navigation.dismissOverlay('SPINNER');
}

export const showModalLockScreen = () =>
  navigation.showOverlay({
    id: 'MODAL_LOCKSCREEN_CONFIRM',
    name: 'MODAL_LOCKSCREEN_CONFIRM',
    props: { type: 'lock_screen' },
  });
export const hideModalLockScreen = () => navigation.dismissOverlay('MODAL_LOCKSCREEN_CONFIRM');

export const hideOfflineSyncingDialog = () => navigation.dismissOverlay('OFFLINE_SYNCING_DIALOG');
export const showOfflineSyncingDialog = (cancelable = false) =>
  navigation.showOverlay({
    id: 'OFFLINE_SYNCING_DIALOG',
    name: 'OFFLINE_SYNCING_DIALOG',
    onBack: cancelable ? hideOfflineSyncingDialog : undefined,
  });
