import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { listen } from '@/platform/navigation';
import { startAlarm } from '../dates/startAlarm';
import { back, getComponentId, gotoRoute } from '../navigation';
import { closeOverlay, openOverlay, type SystemConfirm, showSystemConfirm } from './overlays';

/** `show` returns what leaves the question. After `longestMs` without an answer, that happens by itself. */
function question<T>(show: (resolve: (answer: T) => void) => () => void, longestMs?: number) {
  let leave = () => {};
  const answer = new Promise<T>(resolve => {
    leave = show(resolve);
  });
  if (longestMs) void answer.finally(startAlarm(longestMs, leave));
  return answer;
}

let shown = 0;

/**
 * Shows a registered screen as an overlay until it calls its `onAnswer` prop, and resolves to that answer.
 * Going back resolves to undefined, and so does the end of the session.
 */
export const ask = <T>(name: string, props: object = {}, longestMs?: number) =>
  question<T | undefined>(resolve => {
    const id = `${name}-${++shown}`;
    const onAnswer = (answer?: T) => {
      closeOverlay(id);
      resolve(answer);
    };
    openOverlay({ id, name, props: { ...props, onAnswer }, onBack: onAnswer }, { onLeft: onAnswer });
    return onAnswer;
  }, longestMs);

type Question = Omit<SystemConfirm, 'onPressLeftButton' | 'onPressRightButton' | 'onGoBack' | 'onLeft'>;

/** Resolves to true if the left button is pressed. Going back counts as a no, and so does the end of the session. */
export const askWhether = (asked: Question, longestMs?: number) =>
  question<boolean>(resolve => {
    const refuse = () => resolve(false);
    return showSystemConfirm({
      ...asked,
      onPressLeftButton: () => resolve(true),
      onPressRightButton: refuse,
      onGoBack: refuse,
      onLeft: refuse,
    });
  }, longestMs);

/** The same for two answers that both have consequences: without one, it resolves to undefined. */
export const askWhich = (asked: Question, longestMs?: number) =>
  question<boolean | undefined>(resolve => {
    const leave = () => resolve(undefined);
    return showSystemConfirm({
      ...asked,
      onPressLeftButton: () => resolve(true),
      onPressRightButton: () => resolve(false),
      onGoBack: leave,
      onLeft: leave,
    });
  }, longestMs);

/** For what people may not have meant. The left button says what they then do. */
export function askIfMeant(content: Question['content'], leftButtonText: string) {
  const { formatMessage } = getIntl();
  return askWhether({
    title: formatMessage(Messages.announcement),
    content,
    leftButtonText,
    rightButtonText: formatMessage(Messages.cancel),
  });
}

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
export const askOnScreen = <T>(open: (onAnswer: (answer: T) => void) => void, longestMs?: number) =>
  question<T | undefined>(resolve => {
    const below = getComponentId();
    open(answer => {
      resolve(answer);
      back(id);
    });
    const id = getComponentId();
    // Opening has failed.
    if (id === below) {
      resolve(undefined);
      return () => {};
    }
    const stop = listen(event => {
      // A new root takes all screens along.
      const isGone =
        event.type === 'command' ? event.name === 'setRoot' : event.type === 'popped' && event.id === id;
      if (!isGone) return;
      stop();
      // Some screens close first and answer then.
      queueMicrotask(() => resolve(undefined));
    });
    return () => back(id);
  }, longestMs);

interface ReasonQuestion {
  readonly title: MessageEntry;
  /** A text that holds names or times comes ready. */
  readonly content?: MessageEntry | string;
  /** What the button says that decides. */
  readonly confirm?: MessageEntry;
  readonly isDanger?: boolean;
  /** What the field begins with. */
  readonly written?: string;
}

/** The reason may be empty. */
export const askReason = (
  { title, content, confirm = Messages.confirm, isDanger, written }: ReasonQuestion,
  longestMs?: number,
) =>
  askOnScreen<string>(onPressLeftButton => {
    const { formatMessage } = getIntl();
    gotoRoute(isDanger ? 'PROMPT_MODAL_DELETE' : 'PROMPT_MODAL', {
      title: formatMessage(title),
      content: typeof content === 'object' ? formatMessage(content) : content,
      written,
      leftButtonText: formatMessage(confirm),
      rightButtonText: formatMessage(Messages.cancel),
      onPressLeftButton,
    });
  }, longestMs);
