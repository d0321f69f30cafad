import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/schedule';
import { readFrom, readRowFrom } from '@/records/readFrom';
import { NotSent } from '@/services/notices/failures';
import { RestError } from '@/services/rest/restError';
import type { EmployeeShift } from '@/state';
import { writeNamedDay } from './namedDay';

/**
 * Somebody's shift as it is by now, or undefined once it was deleted. The service may not tell of a single shift that it
 * lists, such as one that it only suggests or that of a colleague.
 */
export async function findShift(shift: EmployeeShift): Promise<EmployeeShift | undefined> {
  const { id, user_id, working_day } = shift;
  const now = await readFrom('shift/detail-employee-shift', { id })().catch(error => {
    if (!(error instanceof RestError)) throw error;
  });
  if (now?.id) return now;
  // Nobody has taken an open shift yet.
  if (!user_id || !working_day) return shift;
  const day = { for_suggesting: 1, user_id, working_day: working_day.slice(0, 10) };
  return readRowFrom('shift/list-employee-shift', day, id)();
}

/** The same for what is about to be sent. People may have chosen several, so they read which one is gone. */
export async function findPresentShift(shift: EmployeeShift) {
  const found = await findShift(shift);
  if (found) return found;
  const { name = '', working_day } = shift;
  const called = [name, working_day && `(${writeNamedDay(working_day)})`].filter(Boolean).join(' ');
  throw new NotSent(getIntl().formatMessage(Messages.shift_no_longer_there, { name: called }));
}
