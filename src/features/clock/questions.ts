import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/clock';
import { Messages as Common } from '@/messages/common';
import { gotoRoute } from '@/services/navigation';
import { askOnScreen, askWhether } from '@/services/notices/ask';
import type { ClockStatus, ShiftChoice } from '@/state';

/** `choice` is missing if there was no shift to select. The whole answer is undefined if the user left. */
export const chooseShift = ({ employee_shifts: shifts, is_recommended: isRecommended }: ClockStatus = {}) =>
  askOnScreen<{ readonly choice?: ShiftChoice }>(onAnswer =>
    gotoRoute('SHIFT_SELECT_MODAL', {
      shifts,
      isRecommended,
      onPressLeftButton: choice => onAnswer({ choice }),
    }),
  );

/** Asks for a reason, which may be empty; undefined if the user cancels. */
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
