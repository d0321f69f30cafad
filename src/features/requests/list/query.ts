import type { RequestFilter } from '@/state';
import { chosenIds, chosenOf, type FilterSelection } from '@/subjects/filters/kinds';
import type { Period } from '@/ui/calendar/period';

const idOf = (filter: FilterSelection, kind: string) => chosenOf(filter, kind)[0]?.id ?? undefined;

/** The same for the lists and for the numbers on their tabs. */
export function toQuery([from_date, to_date]: Period, filter: FilterSelection): RequestFilter {
  const { value, parent_type } = chosenOf(filter, 'request_type')[0] ?? {};
  const [type, subType] = parent_type ? [parent_type, value] : [value];
  const query = {
    from_date,
    to_date,
    type: type as string | undefined,
    sub_request_type: subType as string | undefined,
    user_id: idOf(filter, 'employee'),
    approver_id: idOf(filter, 'approver'),
    department_ids: chosenIds(filter, 'department'),
    branch_ids: chosenIds(filter, 'branch'),
  };
  return Object.fromEntries(Object.entries(query).filter(([, given]) => given !== undefined));
}
