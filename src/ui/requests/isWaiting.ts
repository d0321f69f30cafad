import { getStore } from '@/services/store';
import { type Id, selectors } from '@/state';
import { isSameId } from '@/state/rows';
import { isListed } from '../earlierTry';
import { type RequestBody, readField } from './approvers';

/** By these words, days and things a request can be recognised: what a form sends, and where the list has it. */
const marks: readonly (readonly [sent: string, listed?: string])[] = [
  ['reason'],
  ['reason_content', 'reason'],
  ['note'],
  ['purpose'],
  ['title'],
  ['date'],
  // Meals are listed day by day.
  ['from_date', 'date'],
  ['allowance_day'],
  ['from_working_day'],
  ['from_date'],
  ['to_date'],
  ['from_time'],
  ['to_time'],
  ['start_time'],
  ['end_time'],
  ['employee_shift_id', 'employee_shift_obj.id'],
  ['from_employee_shift_id', 'from_employee_shift_obj.id'],
  ['costs[0][name]', 'costs.0.name'],
  ['items[0][name]', 'items.0.name'],
  ['products[0][name]', 'products.0.name'],
  ['detail_items[0][content]', 'detail_items.0.content'],
];

function readMarks(sent: RequestBody) {
  const known = marks.flatMap(([name, listed = name]) => {
    const value = readField(sent, name);
    return value ? [[listed, value]] : [];
  });
  return Object.fromEntries(known);
}

/** What has a place of its own is sent without its type. */
const typesOfPlaces: Readonly<Record<string, string>> = {
  'onleave/add': 'onleave',
  'allowance/add-employee-overtime': 'overtime',
};

/** Whether a request that was sent waits for its approval. Undefined if there is nothing to recognise it by. */
export function isWaiting(sent: RequestBody, api = '') {
  const own = selectors.getUserOrganization(getStore().getState());
  const [first] = (readField(sent, 'user_ids') ?? []) as readonly Id[];
  const user_id = (readField(sent, 'user_id', 'from_user_id') ?? first) as Id | undefined;
  const isOwn = !user_id || isSameId(user_id, own?.user_id) || isSameId(user_id, own?.id);
  const type = typesOfPlaces[api] ?? readField(sent, 'type');
  return isListed(
    'request/list-request',
    {
      status: 0,
      ...(type && { type: String(type) }),
      ...(isOwn ? { my_request: 1 } : { user_id }),
    },
    readMarks(sent),
  );
}
