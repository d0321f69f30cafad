import { call, put } from 'typed-redux-saga';
import { notify } from '@/services/crashReporter';
import { EnvironmentConfig } from '@/services/environment';
import { getRequest } from '@/services/restClient';
import { actions, type Organization } from '@/state';

const fetchOrganization = () =>
  getRequest<Organization | undefined>(`${EnvironmentConfig.API_RAZIDAR_URL}auth/organization`);

/** Somebody who belongs to no workplace any more is signed out. */
export function* fetchUserOrganization() {
  try {
    const { data } = yield* call(fetchOrganization);
    if (data?.organization_id) {
      yield* put(actions.setUserOrganization(data));
      return data;
    }
    notify(`fetchUserOrganization: no organization_id among ${Object.keys(data ?? {})}`);
    yield* put(actions.logout());
  } catch (error) {
    notify(error);
  }
}
