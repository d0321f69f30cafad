import { findText, getIntl } from '@/messages/catalogue';
import { Colors } from '@/messages/workSchedule';
import { isDarkColor } from '@/theme/isDarkColor';
import type { WorkScheduleItem } from '../props';

type Color = NonNullable<WorkScheduleItem['color']>;

/** The service and other apps know the colours by their Vietnamese names. */
export const colors = Object.values(Colors).map(
  ({ id: value, vi }): Color => ({ value, name: vi, ...(!isDarkColor(value) && { text_black: true }) }),
);

export function nameColor({ value, name = value }: Color) {
  const text = findText(Colors, value);
  return text ? getIntl().formatMessage(text) : name;
}
