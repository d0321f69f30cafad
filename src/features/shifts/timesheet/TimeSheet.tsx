/*
 * Holds the branch, the week and the view of the screen and hands them to one of two tables. The
 * drafts are held here too and not in a table, so they outlast the change to another week or
 * branch, and they feed the publish button at the foot. The tables wait for the list of branches,
 * since its first entry serves until somebody chooses. The view by staff isn't drawn here:
 * choosing it opens another route.
 */
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { IconTabCalendar } from '@/icons/controls';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/schedule';
import { Messages as ShiftForm } from '@/messages/shiftForm';
import { Messages as Sheet } from '@/messages/timeSheet';
import { useRecord } from '@/records/useRecord';
import { weekAfter, weekOf } from '@/services/dates/weeks';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { leadsOthers } from '@/services/session/roles';
import { selectors, type Unit } from '@/state';
import { addButton } from '@/ui/bars/barButtons';
import { AppButton } from '@/ui/buttons/Button';
import { getToday } from '@/ui/calendar/period';
import type { BottomModalHandle } from '@/ui/dialogs/BottomModal';
import { useIntl } from '@/ui/intl';
import { chooseRow } from '@/ui/lists/chooseRow';
import { ListPage } from '@/ui/pages/ListPage';
import { offerActions } from '@/ui/showActionSheet';
import { Loaded } from '@/ui/states/Loaded';
import { useDaily } from '@/ui/useToday';
import { BranchTitle } from '../BranchTitle';
import { type ViewType, ViewTypeSheet } from '../ViewTypeSheet';
import { WeekNavigator } from '../WeekNavigator';
import { WeekTitle } from '../WeekTitle';
import { DepartmentTable } from './DepartmentTable';
import { EmployeeTable } from './EmployeeTable';
import { useDrafts } from './useDrafts';

const BRANCHES = 'branch/list';
/**
 * Shared by the record and the chooser, so that both ask for the same list.
 */
const ALL = { is_all: 1 };

const offerAdditions = () =>
  offerActions([
    { label: ShiftForm.add_shift, onPress: () => gotoRoute('ADD_SHIFT') },
    { label: Sheet.tab_list_shift, onPress: () => gotoRoute('TAB_LIST_SHIFT') },
  ]);

/** The week of a branch as a table, by department or by employee. Leaders fill it from here. */
export default function TimeSheet(props: PropsOf<'TIME_SHEET'>) {
  const { componentId, mode = 'schedule_by_department', selectedBranch, day } = props;
  const { formatMessage } = useIntl();
  const canEdit = leadsOthers(useSelector(selectors.getUserOrganization));
  const branches = useRecord(BRANCHES, ALL);
  const [chosen, setBranch] = useState(selectedBranch);
  const [view, setView] = useState(mode);
  const [week, setWeek] = useDaily(() => weekOf(getToday()), { given: day ? weekOf(day) : undefined });
  const drafts = useDrafts();
  const sheet = useRef<BottomModalHandle>(null);
  // A branch from the route or the chooser goes first, then the first of the list. An empty list
  // leaves this undefined, which the tables must accept.
  const branch = chosen ?? branches.data?.[0];
  const isByDepartment = view === 'schedule_by_department';

  async function chooseBranch() {
    const title = formatMessage(Lists.select_branch);
    const answer = await chooseRow<Unit>({ api: BRANCHES, params: ALL, title }, branch);
    // Without an answer the branch stays as it was.
    if (answer) setBranch(answer);
  }
  function chooseView(type: ViewType) {
    // Closed first in either case, so that the sheet isn't still open when the user comes back
    // from the other route.
    sheet.current?.closeModal();
    // The view isn't set here, so this screen still shows the earlier table after the return.
    if (type === 'schedule_by_staff')
      gotoRoute('TAB_SHIFT_MANAGEMENT', { selectedBranch: branch, day: week.start_date });
    else setView(type);
  }
  const showViews = {
    label: formatMessage(Messages.select_schedule_type),
    icon: <IconTabCalendar />,
    onPress: () => sheet.current?.showModal(),
  };

  // Covers all weeks and branches looked at so far: two drafts in this week and one seen in the
  // last give a count of 3, and all three go to the publishing screen.
  const toPublish = Object.values(drafts.drafts);
  const publication = canEdit && isByDepartment && toPublish.length > 0 && (
    <AppButton
      label={formatMessage(Sheet.publish_count, { n: toPublish.length })}
      onPress={() => gotoRoute('PUBLISH_SHIFT', { data: toPublish })}
      style={{ flex: 1 }}
    />
  );
  const table = { componentId, week, branch, canEdit };
  // A new week or branch mounts a new table. What useOpenShifts has read is kept by department
  // without the week, so a table that holds it has to start afresh, or it would take the old
  // week's shifts for the new ones.
  const key = `${week.start_date} ${branch?.id}`;
  return (
    <ListPage
      componentId={componentId}
      title={<BranchTitle branch={branch} onPress={chooseBranch} />}
      buttons={canEdit && isByDepartment ? [addButton(offerAdditions), showViews] : [showViews]}
      foot={publication}
    >
      <WeekNavigator current={week.start_date} onMove={days => setWeek(weekAfter(week.start_date, days))}>
        <WeekTitle week={week} />
      </WeekNavigator>
      <Loaded load={branches}>
        {() =>
          isByDepartment ? (
            <DepartmentTable key={key} {...table} drafts={drafts} />
          ) : (
            <EmployeeTable key={key} {...table} />
          )
        }
      </Loaded>
      <ViewTypeSheet ref={sheet} current={view} onChoose={chooseView} />
    </ListPage>
  );
}
