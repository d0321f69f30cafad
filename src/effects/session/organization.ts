import { call, put, select } from 'typed-redux-saga';
import { notify } from '@/services/reporting/crashReporter';
import { getRequest } from '@/services/rest/restClient';
import { actions, type Organization, selectors } from '@/state';
import { isSameId } from '@/state/rows';
import { identifyUser } from './identity';

const fetchOrganization = () => getRequest('auth/organization');

const isSameMember = (one: Organization, other: Organization) =>
  isSameId(one.user_id, other.user_id) && isSameId(one.shop_id, other.shop_id);

/** Signs out users who no longer belong to a workplace. */
export function* fetchUserOrganization() {
  try {
    const { data } = yield* call(fetchOrganization);
    if (data?.organization_id) {
      const held = yield* select(selectors.getUserOrganization);
      yield* put(actions.setUserOrganization(data));
      if (held && !isSameMember(held, data)) yield* identifyUser(data);
      return data;
    }
    notify(`fetchUserOrganization: no organization_id among ${Object.keys(data ?? {})}`);
    yield* put(actions.logout());
  } catch (error) {
    notify(error);
  }
}
