import { Messages } from '@/messages/common';
import { tellCreated } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import type { Week } from '@/services/dates/weeks';
import { back, getComponentId, gotoRoute } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
import { getRequest, postRequest, readPage } from '@/services/rest/restClient';
import type { Employee, Id } from '@/state';
import { idsOf, isSameId, presentRows } from '@/state/rows';
import { useDayCheck } from '@/ui/form/useDayCheck';
import { useIntl } from '@/ui/intl';
import type { StaffedShiftDay } from '../records';

interface Place {
  /** The code of the shift. */
  readonly shift: string;
  readonly branch_id: Id;
  readonly week: Week;
}

/** Those who aren't on that day so far. */
async function findMissing({ shift, branch_id, week }: Place, day: Id, user_ids: readonly Id[]) {
  const query = { shift_key: shift, branch_id, week_of_year: week.week_of_year, year: week.year };
  const { data } = await getRequest('shift/history-employee-shift', query, { quiet: true });
  const staff = readPage(data).items.find(({ id }) => isSameId(id, day))?.employees;
  const there = presentRows(staff);
  return user_ids.filter(id => !there.some(entry => isSameId(entry.user_id, id)));
}

/** One who has the shift already, by a try whose answer was lost or from somebody else, keeps no other back. */
async function putOn(place: Place, shift_week_id: Id, user_ids: readonly Id[]) {
  const { week, ...body } = place;
  const post = (ids: readonly Id[]) =>
    postRequest(
      'shift/register-shift',
      { ...body, week: week.key, shift_week_id, user_ids: ids },
      { quiet: true },
    );
  try {
    await post(user_ids);
  } catch (error) {
    const missing = await findMissing(place, shift_week_id, user_ids).catch(() => user_ids);
    if (missing.length === user_ids.length) throw error;
    if (missing.length) await post(missing);
  }
}

/** Puts employees on a day of the shift. Their list stays open until the service has accepted them. */
export function useStaffing(place: Place) {
  const { submit } = useSubmit();
  const checkDay = useDayCheck(useIntl().formatMessage(Messages.add));
  return ({ id: shift_week_id, shift_id, working_day, employees }: StaffedShiftDay) => {
    const onMultiSelectDone = async (chosen: readonly Employee[]) => {
      if (!chosen.length) return back(list);
      if (!(await checkDay(working_day))) return;
      await submit(() => behindSpinner(putOn(place, shift_week_id, idsOf(chosen))), {
        onSent() {
          back(list);
          tellCreated('employeeShift');
        },
        isRepeatable: true,
      });
    };
    gotoRoute('ADD_EMPLOYEE_TO_SHIFT', {
      api: 'employee-list/list-by-shift-assignment',
      params: { branch_id: place.branch_id, is_only_branch: 1, shift_id, is_quit: 0, working_day },
      onePage: true,
      showPositionFilterOnly: true,
      excludes: employees,
      multiSelect: true,
      onMultiSelectDone,
    });
    const list = getComponentId();
  };
}
