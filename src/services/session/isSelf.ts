import { type Id, selectors } from '@/state';
import { isSameId } from '@/state/rows';
import { getStore } from '../store';

/** Whether the service means the signed-in user. */
export function isSelf(person?: { readonly id?: Id } | null) {
  const { id, user_id } = selectors.getUserOrganization(getStore().getState()) ?? {};
  return person?.id !== undefined && [id, user_id].some(own => isSameId(own, person.id));
}
