import { useSelector } from 'react-redux';
import { IconPlus } from '@/icons/signs';
import { Messages as Common } from '@/messages/common';
import { useStored } from '@/records/stored';
import { useRecord } from '@/records/useRecord';
import type { Week } from '@/services/dates/weeks';
import { readPage } from '@/services/rest/restClient';
import { leadsOthers } from '@/services/session/roles';
import { type Id, selectors } from '@/state';
import { isSameId, presentRows } from '@/state/rows';
import { nameDay } from '@/subjects/shifts/namedDay';
import { theme } from '@/theme';
import { IconButton } from '@/ui/buttons/IconButton';
import { useIntl } from '@/ui/intl';
import { LongList } from '@/ui/lists/LongList';
import { PullToReload } from '@/ui/lists/PullToReload';
import { Loaded } from '@/ui/states/Loaded';
import { DayHead } from '../DayHead';
import { EmptyScheduleView } from '../EmptyScheduleView';
import { onDays } from '../ownDays';
import type { StaffedShiftDay } from '../records';
import { StaffRow } from './StaffRow';
import { useStaffing } from './useStaffing';

interface Props {
  /** The code of the shift. */
  readonly shift: string;
  readonly branch_id: Id;
  readonly week: Week;
}

const without = (day: StaffedShiftDay, id?: Id): StaffedShiftDay => ({
  ...day,
  employees: presentRows(day.employees).filter(entry => !isSameId(entry.id, id)),
});

function AddButton({ day, onPress }: { readonly day: string; readonly onPress: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <IconButton label={`${formatMessage(Common.add)}: ${nameDay(day)}`} onPress={onPress}>
      <IconPlus color={theme.colorPrimary} />
    </IconButton>
  );
}

/** The days of a week on which people work in a shift, and who they are. Leaders can change that. */
export function StaffedDays({ shift, branch_id, week }: Props) {
  const canEdit = leadsOthers(useSelector(selectors.getUserOrganization));
  const { week_of_year, year } = week;
  const load = useRecord('shift/history-employee-shift', {
    shift_key: shift,
    branch_id,
    week_of_year,
    year,
  });
  useStored('employeeShift', ({ how, id }) => {
    if (how !== 'removed' || !load.data) return load.retry();
    load.change(days => readPage(days).items.map(day => without(day, id)));
  });
  const addTo = useStaffing({ shift, branch_id, week });
  return (
    <Loaded load={load}>
      {loaded => {
        const days = onDays(readPage(loaded).items, week.days).map(day => ({
          ...day,
          employees: presentRows(day.employees),
        }));
        const groups = days.map(day => ({
          key: day.working_day,
          rows: day.employees.filter(({ name }) => name).map(entry => ({ entry, day: day.working_day })),
          day,
        }));
        if (!days.length) return <EmptyScheduleView />;
        return (
          <LongList
            rows={[]}
            keyOf={({ entry }) => String(entry.id)}
            grouping={{
              groups,
              renderHead: ({ key }) => {
                const day = days.find(({ working_day }) => working_day === key);
                return (
                  <DayHead
                    day={key}
                    right={canEdit && day && <AddButton day={key} onPress={() => addTo(day)} />}
                  />
                );
              },
            }}
            renderRow={row => (
              <StaffRow key={row.entry.id} {...row} branch_id={branch_id} canRemove={canEdit} />
            )}
            refreshControl={<PullToReload isLoading={load.isLoading} reload={load.retry} />}
          />
        );
      }}
    </Loaded>
  );
}
