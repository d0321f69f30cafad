/*
 * Shows one person's appointments for one month, grouped by day. The month and the person held in
 * state make up the query; the rows that come back are grouped by date, and the first day from
 * today on is marked as the current one. Managers get a title that lets them choose another
 * person, and a way to add; others see a plain title. A record created elsewhere in the app moves
 * the month and, if need be, the person.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/accounttab';
import { useStored } from '@/records/stored';
import { usePages } from '@/records/usePages';
import { formatWithShopFormats } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { isUserManager } from '@/services/session/roles';
import { type Employee, selectors } from '@/state';
import { isSameId } from '@/state/rows';
import { chooseEmployee } from '@/subjects/employees/chooseEmployee';
import { TitleChoice } from '@/ui/bars/TitleChoice';
import { MonthTitle } from '@/ui/calendar/MonthTitle';
import { getToday, toDay } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { GroupHead } from '@/ui/lists/GroupHead';
import { toGroups } from '@/ui/lists/groups';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { useDaily } from '@/ui/useToday';
import { toAppointment, toItems, writeTime } from './appointment';

/** The user's appointments, by day. Managers make them, also for others, and see theirs too. */
export default function WorkScheduleList({ componentId }: PropsOf<'WORK_SCHEDULE_LIST'>) {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  const isManager = isUserManager(organization);
  const [today] = useDaily(getToday);
  const [month, setMonth] = useDaily(() => dayjs().startOf('month'));
  const [chosen, setPerson] = useState<Employee>();
  // Until a manager chooses somebody, the list is about the user.
  const user_id = chosen?.id ?? organization?.user_id;
  const appointments = usePages({
    path: 'work-schedule/list',
    query: { user_id, firstDay: toDay(month), lastDay: toDay(month.endOf('month')), page: undefined },
    isWhole: true,
    toRows: toItems,
    kind: 'appointment',
  });
  // People see what they have made, whenever and for whomever it is.
  useStored('appointment', ({ how, record }) => {
    // Only a new record with a date moves the view. Changes and deletions leave the month and the
    // person as they are.
    if (how !== 'created' || !record?.date) return;
    setMonth(dayjs(record.date).startOf('month'));
    // The person stays if the appointment is also theirs. Otherwise the first of its people is
    // shown; without any people, the choice is cleared and the list returns to the user.
    if (!record.user_obj?.some(({ id }) => isSameId(id, user_id))) setPerson(record.user_obj?.[0]);
  });
  // The first ten characters are the day, so rows of one day share a group whatever follows the
  // date. Rows without a date share the empty key.
  const days = toGroups(appointments.rows, ({ date = '' }) => date.slice(0, 10));
  // Days written as "YYYY-MM-DD" sort as text. With today at 2027-01-05 and groups for 01-03 and
  // 01-07, this finds 01-07. A month that is wholly past has no current group.
  const next = days.find(({ key }) => key >= today)?.key;
  const current = next ? { key: next } : undefined;

  async function choosePerson() {
    const person = await chooseEmployee();
    // Leaving without a choice keeps the person shown before.
    if (person) setPerson(person);
  }
  const title = formatMessage(Messages.appointments);
  const person = chosen?.name ?? organization?.name ?? '';
  // One value governs both the page's add button and the one in the empty state, so they appear or
  // stay away together.
  const onAdd = isManager ? () => gotoRoute('DETAIL_WORK_SCHEDULE') : undefined;
  return (
    <ListPage
      componentId={componentId}
      title={isManager ? <TitleChoice label={title} chosen={person} onPress={choosePerson} /> : title}
      onAdd={onAdd}
    >
      <MonthTitle month={month} onChange={setMonth} />
      <PagedList
        pages={appointments}
        empty={<EmptyState onAdd={onAdd} />}
        grouping={{
          groups: days,
          current,
          renderHead: ({ key }) => (
            <GroupHead title={formatWithShopFormats(key).format('dddd, DD-MM-YYYY')} />
          ),
        }}
        renderRow={item => (
          <ListRow
            label={item.title}
            time={writeTime(toAppointment(item).time)}
            onPress={() => gotoRoute('DETAIL_WORK_SCHEDULE', { data: item })}
          />
        )}
      />
    </ListPage>
  );
}
