/*
 * Turns the chosen office times and working days into the request body that creates a shift and
 * assigns it. Hours are looked up by value in the service's own list, because the body carries ids
 * and not clock times. The end is first placed on the right day, and the clocking windows are then
 * measured from the start and from that end.
 */
import { getLocalTimezone } from '@/services/dates/formats';
import type { ElementItem, Id } from '@/state';
import type { OfficeShiftTimes, Setup } from './setup';

const DAY = 24;
/**
 * The last hour of the second day; findHour cuts later results down to it.
 */
const LAST_HOUR = 47;
const MARGIN = 2;

/** People can clock from two hours before to two hours after; hours from 24 on are on the next day. */
function findHour(
  hours: readonly ElementItem[],
  hour: ElementItem | undefined,
  offset: number,
): Id | undefined {
  // The sum is kept between 0 and 47 before the lookup: a start at 1 with offset -2 gives 0, and
  // an end at 22 with offset 26 gives 47. Without an hour the sum is NaN, which equals no value,
  // so the id stays undefined.
  const wanted = Math.min(LAST_HOUR, Math.max(0, Number(hour?.value) + offset));
  return hours.find(({ value }) => Number(value) === wanted)?.id;
}

/**
 * Minutes since midnight, so that two times compare as plain numbers: 17:30 becomes 1050.
 */
const toMinutes = (hour?: ElementItem, minute?: ElementItem) =>
  60 * Number(hour?.value) + Number(minute?.value);

/** The shift that everybody in the office has, and who has it. */
export function toOfficeShift(
  { branches, days }: Pick<Setup, 'branches' | 'days'>,
  { start_hour, start_minute, end_hour, end_minute }: OfficeShiftTimes,
  hours: readonly ElementItem[],
  locale: string,
) {
  // Every locale other than English gets the Vietnamese name and key. The name is also the title
  // of the assignment.
  const [name, shift_key] = locale === 'en' ? ['Office', 'OFFICE'] : ['Ca hành chính', 'CA_HANH_CHINH'];
  const branch_ids = branches.map(({ id }) => id);
  // From 18:00 to 02:00 means until the next day.
  const isOvernight = toMinutes(end_hour, end_minute) <= toMinutes(start_hour, start_minute);
  // Added to the end hour only. From 18:00 to 02:00 the end is looked up as 26 and its window as
  // 24 to 28; from 08:00 to 17:30 they are 17 and 15 to 19. Equal times count as a full day.
  const later = isOvernight ? DAY : 0;
  return {
    shift: {
      name,
      shift_key,
      start_hour_id: start_hour?.id,
      start_minute_id: start_minute?.id,
      end_hour_id: findHour(hours, end_hour, later),
      end_minute_id: end_minute?.id,
      coefficient: 1,
      minimum_workinghour: 0,
      note: '',
      early_check_out: 0,
      lately_check_in: 0,
      max_late_check_in_out_minute: 0,
      min_soon_check_in_out_minute: 0,
      status: 1,
      type: 'shift_working',
      sort_index: 0,
      is_overtime_shift: 0,
      branch_ids,
      meal_coefficient: 0,
      timezone: getLocalTimezone(),
      start_check_in_minute_id: start_minute?.id,
      end_check_in_minute_id: start_minute?.id,
      start_check_out_minute_id: end_minute?.id,
      end_check_out_minute_id: end_minute?.id,
      start_check_in_hour_id: findHour(hours, start_hour, -MARGIN),
      end_check_in_hour_id: findHour(hours, start_hour, MARGIN),
      start_check_out_hour_id: findHour(hours, end_hour, later - MARGIN),
      end_check_out_hour_id: findHour(hours, end_hour, later + MARGIN),
    },
    shift_assignment: {
      title: name,
      branch_ids,
      position_ids: [],
      user_ids: [],
      department_ids: [],
      assignments: days,
      sort_index: 0,
      auto_approve: 1,
    },
    break_times: [],
    onboarding_code: 'CREATE_SHIFTS',
    is_onboarding: 1,
  };
}
