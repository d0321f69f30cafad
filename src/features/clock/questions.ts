import { getIntl } from '@/messages/catalogue';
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
