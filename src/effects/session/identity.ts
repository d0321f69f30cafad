import { put } from 'typed-redux-saga';
import { identify, registerSuperPropertiesOnce } from '@/services/analytics';
import { setUser } from '@/services/crashReporter';
import { actions, type Organization } from '@/state';

/** Tells the services around the app who uses it: crash reports, analytics, push messages. */
export function* identifyUser(organization: Organization) {
  const { user_id, client_role = '' } = organization;
  setUser(String(user_id));
  identify(String(user_id));
  registerSuperPropertiesOnce({ Role: client_role });
  yield* put(actions.addOneSignalTags(organization));
}
