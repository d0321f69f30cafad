import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/clock';
import { Messages as Common } from '@/messages/common';
import { askOnScreen, askWhether } from '@/services/ask';
import { gotoRoute } from '@/services/navigation';
import type { ClockStatus, ShiftChoice } from '@/state';

/** The shift to clock into, undefined when there is none; no answer at all when the user has left. */
export const chooseShift = ({ employee_shifts: shifts, is_recommended: isRecommended }: ClockStatus = {}) =>
  askOnScreen<{ readonly choice?: ShiftChoice }>(onAnswer =>
    gotoRoute('SHIFT_SELECT_MODAL', {
      shifts,
      isRecommended,
      onPressLeftButton: choice => onAnswer({ choice }),
    }),
  );

/** What the user writes, which may be nothing; undefined when they don't want to clock any more. */
export const askReason = (question: { readonly title: MessageEntry; readonly content?: MessageEntry }) =>
  askOnScreen<string>(onPressLeftButton => {
    const { formatMessage } = getIntl();
    const { title, content } = question;
    gotoRoute('PROMPT_MODAL', {
      title: formatMessage(title),
      content: content && formatMessage(content),
      leftButtonText: formatMessage(Common.confirm),
      rightButtonText: formatMessage(Common.cancel),
      onPressLeftButton,
    });
  });

export function wantsPersonalShift() {
  const { formatMessage } = getIntl();
  return askWhether({
    title: formatMessage(Common.announcement),
    content: formatMessage(Messages.personal_shift),
    leftButtonText: formatMessage(Common.agree),
    rightButtonText: formatMessage(Common.cancel),
    cancelable: false,
  });
}
