import { findText, getIntl } from '@/messages/catalogue';
import { DayOffKinds, Messages } from '@/messages/leave';
import { dayjs } from '@/services/dates/dayjs';
import { getRequest, readPage } from '@/services/rest/restClient';
import type { Id, LeaveLeft } from '@/state';
import type { Advances } from '../endpoints';

/** How long the leave is. */
export interface DayOffKind {
  readonly id: Id;
  readonly name: string;
  /** 0 for one day, 1 for several, more for a part of a day. */
  readonly value: number;
  /** What part of a day it is. */
  readonly number_day?: number;
}

export const isPartOfDay = (kind?: DayOffKind) => Number(kind?.value) > 1;
export const isSeveralDays = (kind?: DayOffKind) => Number(kind?.value) === 1;

/** The service names them by ids of the catalogue. */
export const nameKinds = (data: unknown) =>
  readPage(data as readonly DayOffKind[]).items.map(kind => {
    const name = findText(DayOffKinds, kind.name);
    return name ? { ...kind, name: getIntl().formatMessage(name) } : kind;
  });

export interface LeaveType {
  readonly id: Id;
  /** With the days that are left. */
  readonly name: string;
  /** As it stands in requests. */
  readonly bareName: string;
  readonly employee_dayleft_id?: Id;
  /** 1 if it is paid. */
  readonly type_onleave?: number;
  /** Of all types together. */
  readonly paidDays: number;
}

async function loadAdvances(user_id: Id | undefined, rows: readonly LeaveLeft[]): Promise<Advances> {
  const ids = rows.flatMap(({ onleave_type: type }) => (type.accumulating_by_month ? [] : [type.id]));
  if (!ids.length) return {};
  const query = { user_id, onleave_type_ids: ids };
  const { data } = await getRequest('onleave/get-dayoff-by-onleavetype', query, {
    areListsIndexed: true,
  });
  return data ?? {};
}

/** The types of leave of one person, with the days that are left of each. */
export const readLeaveTypes = (user_id?: Id) => async (data: unknown) => {
  const { formatMessage } = getIntl();
  const rows = readPage(data as readonly LeaveLeft[]).items;
  const advances = await loadAdvances(user_id, rows);
  const paidDays = rows
    .filter(({ type_onleave }) => Number(type_onleave) === 1)
    .reduce((sum, { day_left }) => sum + Number(day_left ?? 0), 0);
  return rows.map(({ id, day_left, type_onleave, onleave_type }): LeaveType => {
    const { name, hide_remaining_days_off_from_employees: isHidden } = onleave_type;
    const left = formatMessage(Messages.x_day_remain, { day: day_left ?? 0 });
    const taken = (advances[onleave_type.id] ?? []).filter(({ day_off }) => day_off);
    return {
      ...onleave_type,
      name: isHidden ? name : `${name} (${left})`,
      bareName: name,
      employee_dayleft_id: id,
      type_onleave,
      paidDays,
      // The picker shows this below the name.
      ...{
        request_permission_advance: taken
          .map(({ day_off, month }) =>
            formatMessage(Messages.leave_application_before, {
              n: -Number(day_off),
              month: dayjs(`${month}`, 'M').format(formatMessage(Messages.leave_application_month)),
            }),
          )
          .join(', '),
      },
    };
  });
};
