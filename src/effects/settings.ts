import { call, put, select } from 'typed-redux-saga';
import { tellFailure } from '@/services/notices/failures';
import { createQueue } from '@/services/queue';
import { notify } from '@/services/reporting/crashReporter';
import { postRequest } from '@/services/rest/restClient';
import { actions, type Organization, type OrganizationSetting, selectors, type Taken } from '@/state';

type Saved = Partial<Pick<Organization, 'organization_id' | 'setting'>>;

/** The last press counts, so changes must not overtake each other. */
const inOrder = createQueue();

const save = (changes: OrganizationSetting) => inOrder(() => postRequest('employee/update-setting', changes));

/** The switches then show what the service has actually stored, and the reminders of shifts follow them. */
function* keep({ organization_id, setting }: Saved) {
  const organization = yield* select(selectors.getUserOrganization);
  const user = yield* select(selectors.getUser);
  if (organization_id && organization)
    yield* put(actions.setUserOrganization({ ...organization, user, setting }));
  yield* put(actions.fetchCurrentEmployeeShift());
}

export function* updateUserSettings({ payload }: Taken<'UPDATE_USER_SETTINGS'>) {
  const { cb, ...changes } = payload;
  let saved: Saved;
  try {
    saved = (yield* call(save, changes)).data ?? {};
  } catch (error) {
    notify(error);
    tellFailure(error, true);
    return cb?.({}, true);
  }
  cb?.(saved);
  yield* keep(saved);
}
