import { useSelector } from 'react-redux';
import { IconReload } from '@/icons/attendance';
import { Messages as Widgets } from '@/messages/homeWidgets';
import { Messages } from '@/messages/workDays';
import { useStored } from '@/records/stored';
import { useRecord } from '@/records/useRecord';
import type { PropsOf } from '@/services/navigation';
import { selectors } from '@/state';
import { getLastPlannedDay, getToday } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { Loaded } from '@/ui/states/Loaded';
import { useDaily } from '@/ui/useToday';
import { PeriodRow } from '../PeriodRow';
import { useToldReload } from '../useToldReload';
import { firstPeriod } from './firstPeriod';
import { WorkDayList } from './WorkDayList';

/** The user's own shifts, day by day. */
export default function WorkDays({ componentId, date, registrationDate }: PropsOf<'WORK_DAYS'>) {
  const { formatMessage } = useIntl();
  const user_id = useSelector(selectors.getUser)?._id;
  const shop_id = useSelector(selectors.getUserOrganization)?.shop_id;
  const [period, setPeriod] = useDaily(() => firstPeriod(getToday(), date, registrationDate));
  const [first_day, last_day] = period;
  const query = { user_id, shop_id, is_shift: 1, is_status_shift: 1, first_day, last_day };
  const month = useRecord('shift/detail-employee-payroll', query);
  useStored('employeeShift', month.retry);
  const { isReloading, reload } = useToldReload(month);
  const buttons = [{ label: formatMessage(Messages.refresh), icon: <IconReload />, onPress: reload }];
  return (
    <ListPage componentId={componentId} title={formatMessage(Widgets.work_calendar)} buttons={buttons}>
      <PeriodRow period={period} maxDate={getLastPlannedDay()} onChoose={setPeriod} />
      <Loaded load={month}>
        {shown => <WorkDayList month={shown} current={date} isReloading={isReloading} reload={reload} />}
      </Loaded>
    </ListPage>
  );
}
