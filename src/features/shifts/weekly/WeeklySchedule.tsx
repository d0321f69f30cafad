import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { IconTabCalendar } from '@/icons/controls';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/schedule';
import { weekAfter, weekOf } from '@/services/dates/weeks';
import { endTutorialStep } from '@/services/getStarted';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { isUserBranch } from '@/services/session/roles';
import { selectors, type Unit } from '@/state';
import { chooseUnit } from '@/subjects/units/chooseUnit';
import { getToday } from '@/ui/calendar/period';
import type { BottomModalHandle } from '@/ui/dialogs/BottomModal';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { useDaily } from '@/ui/useToday';
import { BranchTitle } from '../BranchTitle';
import { type ViewType, ViewTypeSheet } from '../ViewTypeSheet';
import { WeekNavigator } from '../WeekNavigator';
import { WeekFacts } from './WeekFacts';
import { WeekShifts } from './WeekShifts';

/** Whoever leads only one branch always begins there. */
function useBranch(given?: Unit) {
  const organization = useSelector(selectors.getUserOrganization);
  const { branch_id, branch_obj, branch_plus_ids } = organization ?? {};
  const own = branch_id ? { id: branch_id, name: branch_obj?.name ?? '' } : undefined;
  const leadsOne = isUserBranch(organization) && !branch_plus_ids?.length;
  return useState<Unit | undefined>(given?.id && !leadsOne ? given : own);
}

/** Who works in the shifts of a branch, one week and one shift at a time. */
export default function WeeklySchedule(props: PropsOf<'TAB_SHIFT_MANAGEMENT'>) {
  const { componentId, selectedBranch, day, from_started_step } = props;
  const { formatMessage } = useIntl();
  const [branch, setBranch] = useBranch(selectedBranch);
  const [week, setWeek] = useDaily(() => weekOf(getToday()), { given: day ? weekOf(day) : undefined });
  const sheet = useRef<BottomModalHandle>(null);
  const endStep = useEffectEvent(() => from_started_step && endTutorialStep(3));
  useEffect(() => void endStep(), []);

  async function chooseBranch() {
    const chosen = await chooseUnit('branch', branch);
    if (chosen) setBranch(chosen);
  }
  function chooseView(mode: ViewType) {
    sheet.current?.closeModal();
    if (mode !== 'schedule_by_staff')
      gotoRoute('TIME_SHEET', { mode, selectedBranch: branch, day: week.start_date });
  }
  const showViews = {
    label: formatMessage(Messages.select_schedule_type),
    icon: <IconTabCalendar />,
    onPress: () => sheet.current?.showModal(),
  };

  return (
    <ListPage
      componentId={componentId}
      title={<BranchTitle branch={branch} onPress={chooseBranch} />}
      buttons={[showViews]}
    >
      <WeekNavigator onMove={days => setWeek(weekAfter(week.start_date, days))}>
        <WeekFacts week={week} />
      </WeekNavigator>
      {branch?.id ? (
        <WeekShifts branch_id={branch.id} week={week} />
      ) : (
        <EmptyState emptyLabel={formatMessage(Lists.please_select_branch)} />
      )}
      <ViewTypeSheet ref={sheet} current="schedule_by_staff" onChoose={chooseView} />
    </ListPage>
  );
}
