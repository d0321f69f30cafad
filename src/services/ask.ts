import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { listen, navigation } from '@/platform/navigation';
import { back, getComponentId } from './navigation';
import { type SystemConfirm, showSystemConfirm } from './overlays';

let shown = 0;

/** Lays a registered screen over the others until it calls its `onAnswer`; going back answers with undefined. */
export const ask = <T>(name: string, props: object = {}) =>
  new Promise<T | undefined>(resolve => {
    const id = `${name}-${++shown}`;
    const onAnswer = (answer?: T) => {
      navigation.dismissOverlay(id);
      resolve(answer);
    };
    navigation.showOverlay({ id, name, props: { ...props, onAnswer }, onBack: onAnswer });
  });

type Question = Omit<SystemConfirm, 'onPressLeftButton' | 'onPressRightButton' | 'onGoBack'>;

/** Whether the left button was pressed; going back is a no. */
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

/** What is deleted can't be had back: the back key is no answer here. */
export function askToDelete(content: string) {
  const { formatMessage } = getIntl();
  return askWhether({
    title: formatMessage(Messages.announcement),
    content,
    modalType: 'warning',
    leftButtonText: formatMessage(Messages.agree),
    rightButtonText: formatMessage(Messages.cancel),
    cancelable: false,
  });
}

/** The answer of a modal screen, which closes with it; undefined however else it closes. */
export const askOnScreen = <T>(open: (onAnswer: (answer: T) => void) => void) =>
  new Promise<T | undefined>(resolve => {
    const below = getComponentId();
    open(answer => {
      resolve(answer);
      back(id);
    });
    const id = getComponentId();
    if (id === below) return resolve(undefined);
    const stop = listen(event => {
      if (event.type !== 'modalDismissed' || event.id !== id) return;
      stop();
      resolve(undefined);
    });
  });
