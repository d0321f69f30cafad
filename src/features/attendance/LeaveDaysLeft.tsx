import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/employeeReport';
import { Messages as Requests } from '@/messages/requests';
import { useRecord } from '@/records/useRecord';
import { dayjs } from '@/services/dates/dayjs';
import type { PropsOf } from '@/services/navigation';
import { readPage } from '@/services/rest/restClient';
import { type LeaveLeft, selectors } from '@/state';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { DataTable } from '@/ui/lists/DataTable';
import { CardPage } from '@/ui/pages/CardPage';
import { Section } from '@/ui/Section';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import { useDaily } from '@/ui/useToday';

/** How much leave of each kind the user has had this year, and what is left. */
export default function LeaveDaysLeft({ componentId }: PropsOf<'LEAVE_DAY_LEFT'>) {
  const { formatMessage } = useIntl();
  const user_id = useSelector(selectors.getUserOrganization)?.user_id;
  const [year] = useDaily(() => dayjs().year());
  const kinds = useRecord('onleave/get-employee-day-left', { user_id, year });
  const columns = [
    {
      title: formatMessage(Requests.type_leave),
      width: 84,
      read: (kind: LeaveLeft) => kind.onleave_type?.name,
    },
    ...(
      [
        [Common.total, 'total_day', 48],
        [Messages.used_time_off, 'number_of_day_off', 60],
        [Messages.remain, 'day_left', 80],
      ] as const
    ).map(([title, field, width]) => ({
      title: formatMessage(title),
      width,
      isNumber: true,
      read: (kind: LeaveLeft) => kind[field],
    })),
  ];
  return (
    <CardPage componentId={componentId} title={formatMessage(Messages.leave_day_left)}>
      <Loaded isList load={kinds}>
        {rows => (
          <Section title={String(year)}>
            <Card style={{ padding: 0, overflow: 'hidden' }}>
              <DataTable columns={columns} rows={readPage(rows).items} />
            </Card>
            <Text look="note">{formatMessage(Messages.create_time_off_hint)}</Text>
          </Section>
        )}
      </Loaded>
    </CardPage>
  );
}
