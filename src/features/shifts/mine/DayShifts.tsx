import { useSelector } from 'react-redux';
import { Messages } from '@/messages/dayShifts';
import { useRecord } from '@/records/useRecord';
import type { PropsOf } from '@/services/navigation';
import { selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Loaded } from '@/ui/states/Loaded';
import { useToday } from '@/ui/useToday';
import { EmptyScheduleView } from '../EmptyScheduleView';
import { DayShift } from './DayShift';

type Props = PropsOf<'EMPLOYEES_DAY_SHIFT_LIST'>;

function ShiftsOfToday({ componentId }: Props) {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  const user_id = useSelector(selectors.getUser)?._id ?? organization?.id;
  const shifts = useRecord('shift/list-employee-shift', {
    branch_id: organization?.branch_id,
    user_id,
    working_day: 'today',
  });
  return (
    <CardPage componentId={componentId} title={formatMessage(Messages.employee_shift_in_day)} load={shifts}>
      <Loaded load={shifts}>
        {list =>
          list.length ? (
            list.map(shift => <DayShift key={shift.id} shift={shift} onClocked={shifts.retry} />)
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
