import { Messages } from '@/messages/shifts';
import { useRecord } from '@/records/useRecord';
import { useSubmit } from '@/records/useSubmit';
import { weekAfter } from '@/services/dates/weeks';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import type { ReplyOf } from '@/services/rest/endpoints';
import { getRequest } from '@/services/rest/restClient';
import { getToday } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { WeekNavigator } from '../WeekNavigator';
import { WeekTitle } from '../WeekTitle';
import { RegularShifts } from './RegularShifts';
import { useWeeksFrom } from './useWeeksFrom';

const SETTING = 'setup/clock-setting';
type Setting = NonNullable<ReplyOf<'GET', typeof SETTING>>;

/** The shifts of one week after the other, from next week up to the last one for which people can register. */
export function RegularShiftWeeks() {
  const { formatMessage } = useIntl();
  const { week, move } = useWeeksFrom(() => weekAfter(getToday(), 7));
  const setting = useRecord(SETTING);
  const { submit } = useSubmit();

  function moveOn({ items }: Setting) {
    const last = weekAfter(getToday(), 7 * Number(items?.number_week_register_shift ?? 0));
    if (week.start_date < last.start_date) return move(7);
    showBriefMessage(formatMessage(Messages.can_register_until_week, { week: week.week_of_year }));
  }
  /** Nobody is told a limit that isn't known. */
  const loadAndMoveOn = () =>
    submit(() => behindSpinner(getRequest(SETTING, {}, { quiet: true })), {
      onSent({ data = {} }) {
        setting.put(data);
        moveOn(data);
      },
      isRepeatable: true,
    });

  function turn(days: number) {
    if (days < 0) return move(days);
    return setting.data ? moveOn(setting.data) : loadAndMoveOn();
  }

  return (
    <>
      <WeekNavigator onMove={turn}>
        <WeekTitle week={week} />
      </WeekNavigator>
      <RegularShifts key={week.start_date} week={week} />
    </>
  );
}
