/*
 * Lists one week of shifts offered to the user in the store, grouped by working day. The reply
 * goes through offerOnDays, which drops slots of other weeks, and is flattened into the rows that
 * both the groups and the rendered shifts come from. Each row also gets a fresh look-up of whether
 * its slot is taken, and puts a changed shift back into the same pages.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/shifts';
import { usePages } from '@/records/usePages';
import type { Week } from '@/services/dates/weeks';
import { selectors } from '@/state';
import { isSameId } from '@/state/rows';
import { nameDay } from '@/subjects/shifts/namedDay';
import { useIntl } from '@/ui/intl';
import { toGroups } from '@/ui/lists/groups';
import { PagedList } from '@/ui/lists/PagedList';
import { EmptyState } from '@/ui/states/EmptyState';
import { DayHead } from '../DayHead';
import { offerOnDays } from '../ownDays';
import type { ShiftWeek, ShiftWeekSlot } from '../records';
import { RegularShift } from './RegularShift';

interface Props {
  readonly week: Week;
}

/** What is offered on each day of a week. */
export function RegularShifts({ week }: Props) {
  const { formatMessage } = useIntl();
  const user = useSelector(selectors.getUser);
  const organization = useSelector(selectors.getUserOrganization);
  const shifts = usePages({
    path: 'shifts/for-register',
    query: {
      region_id: organization?.region_id ?? 'null',
      group_by: 'working_day',
      user_id: user?._id,
      branch_id: organization?.branch_id || undefined,
      week_of_year: week.week_of_year,
      year: week.year,
      page: undefined,
    },
    isWhole: true,
    toRows: data => Object.values(offerOnDays(data as ShiftWeek, week.days)).flat(),
  });
  // Loads the list again and looks the slot up by id, so the answer doesn't rest on the row on the
  // screen, which may be out of date after a lost reply. A slot that the new list lacks counts as
  // not taken.
  const isTaken = async ({ id }: ShiftWeekSlot) =>
    (await shifts.again()).some(slot => isSameId(slot.id, id) && slot.is_registered);
  return (
    <PagedList
      pages={shifts}
      empty={<EmptyState emptyLabel={formatMessage(Messages.no_shifts_in_week)} />}
      grouping={{
        groups: toGroups(shifts.rows, ({ working_day }) => working_day),
        renderHead: ({ key }) => <DayHead day={key} />,
      }}
      renderRow={shift => (
        // Whoever comes to the shift by keyboard hears the day too.
        <View key={shift.id} role="group" aria-label={nameDay(shift.working_day)}>
          <RegularShift shift={shift} isTaken={() => isTaken(shift)} onChanged={shifts.put} />
        </View>
      )}
    />
  );
}
