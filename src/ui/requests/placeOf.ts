import type { Place } from '@/services/rest/createOnce';
import { getStore } from '@/services/store';
import { type Id, selectors } from '@/state';
import { isSameId } from '@/state/rows';
import { type RequestBody, readField } from './approvers';

/** What has an address of its own is sent without its type. Allowances name their parent instead. */
const types: Readonly<Record<string, string>> = {
  'onleave/add': 'onleave',
  'allowance/add-employee-overtime': 'overtime',
  'tam-ung': 'advance',
  'ky-luat': 'discipline',
  thuong: 'bonus',
};

/** The list in which a new request waits for its approval: those of the same type, for the same person. */
export function placeOf(sent: RequestBody, api: string): Place<'request/list-request'> {
  const own = selectors.getUserOrganization(getStore().getState());
  const [first] = (readField(sent, 'user_ids') ?? []) as readonly Id[];
  const user_id = (readField(sent, 'user_id', 'from_user_id') ?? first) as Id | undefined;
  const isOwn = !user_id || isSameId(user_id, own?.user_id) || isSameId(user_id, own?.id);
  const type = types[api] ?? types[String(readField(sent, 'parent_alias'))] ?? readField(sent, 'type');
  return {
    path: 'request/list-request',
    query: { status: 0, ...(type && { type: String(type) }) },
    search: isOwn ? { my_request: 1 } : { user_id },
  };
}
