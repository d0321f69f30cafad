/*
 * Lists the timesheet confirmations, each with the period it covers and the moment it was given.
 * The request made here names no user and no period.
 */
import { Messages } from '@/messages/clockRecords';
import { usePages } from '@/records/usePages';
import { formatWithShopFormats, writeDate } from '@/services/dates';
import type { PropsOf } from '@/services/navigation';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';

/** Which periods the user has confirmed, and when. */
export default function TimesheetConfirmations({ componentId }: PropsOf<'HISTORY_CONFIRM_IN_OUT'>) {
  const { formatMessage } = useIntl();
  // The path goes to the service letter by letter, so its spelling must stay as it is. Unlike the
  // list of payslip confirmations, this one names a host.
  const confirmations = usePages({
    path: 'timesheet/api/v1/timesheet/timesheet-aprroved-history',
    host: 'API_DOMAIN',
  });
  // A period consists of days, so its ends are written without a time. A single day appears as
  // both ends, like 05/05/2024 - 05/05/2024.
  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.history_confirm_timesheet)}>
      <PagedList
        pages={confirmations}
        renderRow={({ approved_date, start_date, end_date }) => (
          <ListRow>
            <Fact
              bold
              label={formatMessage(Messages.confirm_working)}
              value={`${writeDate(start_date)} - ${writeDate(end_date)}`}
            />
            <Fact
              label={formatMessage(Messages.confirm_date)}
              value={formatWithShopFormats(approved_date).format('DD-MM-YYYY HH:mm')}
            />
          </ListRow>
        )}
      />
    </ListPage>
  );
}
