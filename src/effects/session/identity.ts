import { put } from 'typed-redux-saga';
import { identify, registerSuperPropertiesOnce, setUserProperty } from '@/services/reporting/analytics';
import { setUser } from '@/services/reporting/crashReporter';
import { actions, type Organization, type Taken } from '@/state';

/** Tells crash reports, analytics and push messages who is using the app. */
export function* identifyUser(organization: Organization) {
  const { user_id, client_role = '' } = organization;
  setUser(String(user_id));
  identify(String(user_id));
  registerSuperPropertiesOnce({ Role: client_role });
  yield* put(actions.addOneSignalTags(organization));
}

/** One property for each role, so that its users can be counted. */
export function markRole({ organization }: Taken<'SET_USER_ORGANIZATION'>) {
  if (organization.client_role) setUserProperty(organization.client_role, '1');
}
