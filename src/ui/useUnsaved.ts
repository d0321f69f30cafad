import { use, useEffect, useState } from 'react';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/dialogs';
import { back, leaveScreen } from '@/services/navigation';
import { askWhether } from '@/services/notices/ask';
import { hideSpinner, showSpinner } from '@/services/notices/overlays';
import { ComponentId } from './ComponentId';
import { useBackKey } from './useBackKey';

/** `loss` tells what will be gone, if the screen around doesn't show it. */
export async function askToDiscard(componentId: string, loss?: string) {
  const { formatMessage } = getIntl();
  const isSure = await askWhether({
    title: formatMessage(Messages.discard_question),
    content: loss ?? formatMessage(Messages.discard_loss),
    leftButtonText: formatMessage(Messages.discard),
    rightButtonText: formatMessage(Messages.keep_editing),
    danger: true,
  });
  if (isSure) back(componentId);
}

interface WayOut {
  /** Asks in other words than usual. */
  readonly ask?: () => unknown;
  /** For what is stored without a button: nobody is asked about it then. */
  readonly send?: () => unknown;
  /** While it is on its way, the screen waits with closing, and stays if it is still unsaved then. */
  readonly isSending?: boolean;
}

/**
 * Asks before the screen around closes over what somebody has entered and not sent, and before the browser's page does.
 * Only `back` closes it unasked, once that is stored; whatever else leads out of a screen calls `leaveScreen`.
 */
export function useUnsaved(isUnsaved: boolean, { ask, send, isSending = false }: WayOut = {}) {
  const componentId = use(ComponentId);
  const [isLeaving, setLeaving] = useState(false);
  function leave() {
    if (!isSending && !send) return ask ? ask() : askToDiscard(componentId);
    setLeaving(true);
    if (!isSending) send?.();
  }
  const isHeld = isUnsaved || isSending;
  useBackKey(isHeld ? leave : undefined, isHeld);
  useEffect(() => {
    if (!isLeaving) return;
    if (isSending) {
      showSpinner();
      return hideSpinner;
    }
    setLeaving(false);
    if (!isUnsaved) leaveScreen(componentId);
  }, [componentId, isLeaving, isSending, isUnsaved]);
}
