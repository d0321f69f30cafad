import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { listen, navigation } from '@/platform/navigation';
import { back, getComponentId } from '../navigation';
import { openOverlay, type SystemConfirm, showSystemConfirm } from './overlays';

let shown = 0;

/**
 * Shows a registered screen as an overlay until it calls its `onAnswer` prop, and resolves to that answer.
 * Going back resolves to undefined.
 */
export const ask = <T>(name: string, props: object = {}) =>
  new Promise<T | undefined>(resolve => {
    const id = `${name}-${++shown}`;
    const onAnswer = (answer?: T) => {
      navigation.dismissOverlay(id);
      resolve(answer);
    };
    openOverlay({ id, name, props: { ...props, onAnswer }, onBack: onAnswer });
  });

type Question = Omit<SystemConfirm, 'onPressLeftButton' | 'onPressRightButton' | 'onGoBack'>;

/** Resolves to true if the left button is pressed. Going back counts as a no. */
export const askWhether = (question: Question) =>
  new Promise<boolean>(resolve => {
    const refuse = () => resolve(false);
    showSystemConfirm({
      ...question,
      onPressLeftButton: () => resolve(true),
      onPressRightButton: refuse,
      onGoBack: refuse,
    });
  });

/** For what can't be undone. The back key doesn't close this dialog: only its buttons do. */
export function askIfSure(content: string, title = Messages.announcement, note?: string) {
  const { formatMessage } = getIntl();
  return askWhether({
    title: formatMessage(title),
    content,
    note,
    modalType: 'warning',
    danger: true,
    leftButtonText: formatMessage(Messages.agree),
    rightButtonText: formatMessage(Messages.cancel),
    cancelable: false,
  });
}

/** Resolves to the answer of a screen, which then closes; to undefined if it closes without one. */
export const askOnScreen = <T>(open: (onAnswer: (answer: T) => void) => void) =>
  new Promise<T | undefined>(resolve => {
    const below = getComponentId();
    open(answer => {
      resolve(answer);
      back(id);
    });
    const id = getComponentId();
    // Opening has failed.
    if (id === below) return resolve(undefined);
    const stop = listen(event => {
      if (event.type !== 'popped' || event.id !== id) return;
      stop();
      // Some screens close first and answer then.
      queueMicrotask(() => resolve(undefined));
    });
  });
