import type { ReactNode } from 'react';
import { navigation, type Overlay } from '@/platform/navigation';
import { markTold } from '../rest/restError';
import { makeRoom } from '.';

/** What becomes of a dialog when the session ends. */
interface Ending {
  /** Called in place of all others, to free those who wait for an answer. */
  readonly onLeft?: () => void;
  /** It concerns whoever uses the app, and stays. */
  readonly isForAll?: boolean;
}

export interface SystemAlert extends Pick<Ending, 'onLeft'> {
  readonly title?: string;
  readonly content?: ReactNode;
  readonly note?: string;
  readonly okButtonText?: string;
  readonly onPressOkButton?: () => void;
  /** Not shown while another alert with this option is open: the button's action then runs at once. */
  readonly isSingle?: boolean;
}

export interface SystemConfirm extends Ending {
  readonly title?: ReactNode;
  readonly content?: ReactNode;
  readonly note?: string;
  readonly modalType?: '' | 'success' | 'warning' | 'error' | 'none';
  /** The confirm button. Despite its name, it is on the right. */
  readonly leftButtonText?: string;
  readonly onPressLeftButton?: () => void;
  readonly rightButtonText?: string;
  readonly onPressRightButton?: () => void;
  readonly bordered?: boolean;
  /** The confirm button does what can't be undone. */
  readonly danger?: boolean;
  /** Whether the back key closes the dialog. It then calls `onGoBack` instead of the buttons' callbacks. */
  readonly cancelable?: boolean;
  readonly onGoBack?: () => void;
}

/** The dialogs that are open, by id. */
const open = new Map<string, Ending>();

export function openOverlay(overlay: Overlay, ending: Ending = {}) {
  makeRoom();
  open.set(overlay.id, ending);
  navigation.showOverlay(overlay);
}

/** Returns whether it was still open. */
export function closeOverlay(id: string) {
  navigation.dismissOverlay(id);
  return open.delete(id);
}

/** Called once a session is over: nobody else may read what its dialogs are about, or decide about it. */
export function leaveDialogs() {
  forgetSystemAlert();
  for (const [id, { onLeft, isForAll }] of [...open])
    if (!isForAll) {
      closeOverlay(id);
      onLeft?.();
    }
}

let shown = 0;
let singleAlert: string | undefined;

/** Makes handlers that close the overlay, then run their callback. Only the first press has an effect. */
const closing = (id: string) => (then?: () => void) => () => {
  if (closeOverlay(id)) then?.();
};

export function showSystemAlert({ onPressOkButton, isSingle, onLeft, ...texts }: SystemAlert) {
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
  const props = { ...texts, onPressOkButton: settle };
  openOverlay({ id, name: 'CUSTOM_ALERT_MODAL', props, onBack: settle }, { onLeft });
}

/** Returns what closes it as going back does. */
export function showSystemConfirm({
  onPressLeftButton,
  onPressRightButton,
  cancelable = true,
  onGoBack,
  onLeft,
  isForAll,
  ...texts
}: SystemConfirm) {
  const id = `CUSTOM_CONFIRM_MODAL-${++shown}`;
  const close = closing(id);
  const leave = close(onGoBack);
  const props = {
    ...texts,
    onPressLeftButton: close(onPressLeftButton),
    onPressRightButton: close(onPressRightButton),
  };
  const onBack = cancelable ? leave : undefined;
  openOverlay({ id, name: 'CUSTOM_CONFIRM_MODAL', props, onBack }, { onLeft, isForAll });
  return leave;
}

/** Called with each new root, so that an alert from before can't suppress the next one. */
export const forgetSystemAlert = () => {
  singleAlert = undefined;
};

/** What the spinner says, as long as something blocks the screen. */
let spinner: { readonly msg?: string } | undefined;
export const isSpinning = () => !!spinner;

/** For who doesn't want to wait any longer. */
let leave: (() => void) | undefined;

const drawSpinner = () =>
  navigation.showOverlay({
    id: 'SPINNER',
    name: 'SPINNER',
    props: { ...spinner, onLeave: leave },
    onBack: leave,
    dimAfter: 400,
  });

export function showSpinner(msg?: string) {
  if (spinner) return;
  spinner = { msg };
  drawSpinner();
}

const redrawSpinner = () => spinner && asked === 0 && drawSpinner();

/** How far what blocks the screen has come. */
export function tellProgress(msg: string) {
  if (!spinner) return;
  spinner = { msg };
  redrawSpinner();
}

export function hideSpinner() {
  if (!spinner) return;
  spinner = undefined;
  navigation.dismissOverlay('SPINNER');
}

/** Blocks the screen until a call has ended. */
export function behindSpinner<T>(call: Promise<T>, msg?: string) {
  showSpinner(msg);
  return call.finally(hideSpinner);
}

/** Longer than most answers take. */
export const LONG_MS = 15_000;

/** People have gone on, and the call too. The spinner has told them what that means. */
export class Left extends Error {
  constructor() {
    super('Not waited for');
    markTold(this);
  }
}

/** Lets people leave a call to itself if it blocks the screen for long: it fails with `Left` then. */
export function orLeave<T>(call: Promise<T>, since = Date.now()) {
  // The spinner of something else may open meanwhile, and isn't there to leave this one.
  if (!spinner) return call;
  function allow(then?: () => void) {
    leave = then;
    redrawSpinner();
  }
  let timer: ReturnType<typeof setTimeout> | undefined;
  const leaving = new Promise<never>((_, reject) => {
    timer = setTimeout(() => allow(() => reject(new Left())), since + LONG_MS - Date.now());
  });
  return Promise.race([call, leaving]).finally(() => {
    clearTimeout(timer);
    if (leave) allow();
  });
}

/** How many questions are open for which the spinner makes way. */
let asked = 0;

/** For a question in the middle of a call that blocks the screen. The call may end before the answer. */
export async function withoutSpinner<T>(ask: () => Promise<T>) {
  asked += 1;
  navigation.dismissOverlay('SPINNER');
  try {
    return await ask();
  } finally {
    asked -= 1;
    redrawSpinner();
  }
}

export const showModalLockScreen = () =>
  navigation.showOverlay({
    id: 'MODAL_LOCKSCREEN_CONFIRM',
    name: 'MODAL_LOCKSCREEN_CONFIRM',
    props: { type: 'lock_screen' },
    isOpaque: true,
  });
export const hideModalLockScreen = () => navigation.dismissOverlay('MODAL_LOCKSCREEN_CONFIRM');

export const hideOfflineSyncingDialog = () => navigation.dismissOverlay('OFFLINE_SYNCING_DIALOG');
export const showOfflineSyncingDialog = (cancelable = false) =>
  navigation.showOverlay({
    id: 'OFFLINE_SYNCING_DIALOG',
    name: 'OFFLINE_SYNCING_DIALOG',
    onBack: cancelable ? hideOfflineSyncingDialog : undefined,
  });
