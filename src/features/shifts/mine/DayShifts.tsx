import { useSelector } from 'react-redux';
import { getOpenShift } from '@/effects/clock/openShift';
import { Messages } from '@/messages/dayShifts';
import { useRecord } from '@/records/useRecord';
import type { PropsOf } from '@/services/navigation';
import { type EmployeeShift, selectors } from '@/state';
import { isSameId } from '@/state/rows';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Loaded } from '@/ui/states/Loaded';
import { useToday } from '@/ui/useToday';
import { EmptyScheduleView } from '../EmptyScheduleView';
import { DayShift } from './DayShift';

type Props = PropsOf<'EMPLOYEES_DAY_SHIFT_LIST'>;

/** Who works at night ends last night's shift today, and tonight's looks the same. */
function useOpenShiftFirst(today: readonly EmployeeShift[] = []) {
  const status = useSelector(selectors.getClockInOutStatus);
  const open = getOpenShift(status);
  if (!open || today.some(({ id }) => isSameId(id, open.id))) return today;
  return [{ ...open, checkin_time: open.checkin_time || status?.timekeeper_log?.time }, ...today];
}

function ShiftsOfToday({ componentId }: Props) {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  const user_id = useSelector(selectors.getUser)?._id ?? organization?.id;
  const shifts = useRecord('shift/list-employee-shift', {
    branch_id: organization?.branch_id,
    user_id,
    working_day: 'today',
  });
  const listed = useOpenShiftFirst(shifts.data);
  return (
    <CardPage componentId={componentId} title={formatMessage(Messages.employee_shift_in_day)} load={shifts}>
      <Loaded load={shifts}>
        {() =>
          listed.length ? (
            listed.map(shift => <DayShift key={shift.id} shift={shift} onClocked={shifts.retry} />)
          ) : (
            <EmptyScheduleView />
          )
        }
      </Loaded>
    </CardPage>
  );
}

/** The user's shifts of today, to clock in and out of each. Begins anew on each day, as they don't name theirs. */
export default (props: Props) => <ShiftsOfToday key={useToday()} {...props} />;
