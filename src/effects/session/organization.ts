import { call, put, select } from 'typed-redux-saga';
import { notify } from '@/services/reporting/crashReporter';
import { getRequest } from '@/services/rest/restClient';
import { actions, type Organization, selectors } from '@/state';
import { isSameId } from '@/state/rows';
import { identifyUser } from './identity';

const fetchOrganization = () => getRequest('auth/organization');

const isSameMember = (one: Organization, other: Organization) =>
  isSameId(one.user_id, other.user_id) && isSameId(one.shop_id, other.shop_id);

/** If a setting was stored meanwhile, the answer may be from before, and is asked for again. */
function* readOrganization() {
  while (true) {
    const held = yield* select(selectors.getUserOrganization);
    const { data } = yield* call(fetchOrganization);
    if (held === (yield* select(selectors.getUserOrganization))) return { held, data };
  }
}

/** Signs out users who no longer belong to a workplace. */
export function* fetchUserOrganization() {
  try {
    const { held, data } = yield* readOrganization();
    if (data?.organization_id) {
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
