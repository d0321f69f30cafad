import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/schedule';
import { readFrom, readRowFrom } from '@/records/readFrom';
import { askIfMeant } from '@/services/notices/ask';
import { NotSent } from '@/services/notices/failures';
import { withoutSpinner } from '@/services/notices/overlays';
import { markTold, RestError } from '@/services/rest/restError';
import type { EmployeeShift } from '@/state';
import { isSet } from '@/state/rows';
import { writeNamedDay } from './namedDay';

/** For a call that the service may refuse: that tells nothing of the shift. */
const ifRefused =
  <T>(known: T) =>
  (error: unknown) => {
    if (error instanceof RestError) return known;
    throw error;
  };

/** Somebody's shift as it is by now, or undefined if the service tells of it neither by itself nor with its day. */
async function findShift(shift: EmployeeShift): Promise<EmployeeShift | undefined> {
  const { id, user_id, working_day, is_recommended } = shift;
  // The service has only suggested it.
  if (isSet(is_recommended)) return shift;
  const now = await readFrom('shift/detail-employee-shift', { id })().catch(ifRefused(undefined));
  if (now?.id) return now;
  // Nobody has taken an open shift yet.
  if (!user_id || !working_day) return shift;
  const day = { for_suggesting: 1, user_id, working_day: working_day.slice(0, 10) };
  return readRowFrom('shift/list-employee-shift', day, id)().catch(ifRefused(shift));
}

const nameShift = ({ name, working_day }: EmployeeShift) =>
  [name, working_day && `(${writeNamedDay(working_day)})`].filter(Boolean).join(' ');

/**
 * The shifts that something is about to be sent for, as they are by now. What isn't found was deleted since it was
 * chosen, or the service only tells of it elsewhere: people decide, as nobody may be kept from asking for their pay.
 */
export async function findShifts(shifts: readonly EmployeeShift[]): Promise<readonly EmployeeShift[]> {
  const found = await Promise.all(shifts.map(findShift));
  const missing = shifts.filter((_, at) => !found[at]);
  if (missing.length) {
    const { formatMessage } = getIntl();
    const question = formatMessage(Messages.shifts_not_found, { names: missing.map(nameShift).join(', ') });
    const isMeant = await withoutSpinner(() => askIfMeant(question, formatMessage(Common.send)));
    if (!isMeant) throw markTold(new NotSent('A shift is gone'));
  }
  return shifts.map((shift, at) => found[at] ?? shift);
}
