import { getStore } from '@/services/store';
import { type Id, selectors } from '@/state';
import { isSameId } from '@/state/rows';
import { isListed } from '../earlierTry';
import { type RequestBody, readField } from './approvers';

/** By these words and days a request can be recognised. */
const marks = [
  'reason',
  'note',
  'purpose',
  'title',
  'date',
  'allowance_day',
  'from_working_day',
  'from_date',
  'to_date',
  'from_time',
  'to_time',
  'start_time',
  'end_time',
];

/** Whether a request that was sent waits for its approval. Undefined if it has neither words nor days. */
export function isWaiting(sent: RequestBody) {
  const own = selectors.getUserOrganization(getStore().getState());
  const user_id = readField(sent, 'user_id', 'from_user_id') as Id | undefined;
  const isOwn = !user_id || isSameId(user_id, own?.user_id) || isSameId(user_id, own?.id);
  const type = readField(sent, 'type');
  return isListed(
    'request/list-request',
    {
      status: 0,
      // Leave is sent with its kind, which is a number.
      ...(type && Number.isNaN(Number(type)) && { type: String(type) }),
      ...(isOwn ? { my_request: 1 } : { user_id }),
    },
    Object.fromEntries(marks.map(name => [name, readField(sent, name)])),
  );
}
