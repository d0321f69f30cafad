/*
 * Sends changed settings one request at a time and brings the store in line with the answer. save
 * gives the stored organization, the caller's cb hears of it, and keep then updates the store; a
 * failure is told and leaves the store alone.
 */
import { call, put, select } from 'typed-redux-saga';
import { tellFailure } from '@/services/notices/failures';
import { createQueue } from '@/services/queue';
import { notify } from '@/services/reporting/crashReporter';
import { getRequest, postRequest } from '@/services/rest/restClient';
import { unlessArrived } from '@/services/rest/unlessArrived';
import { actions, type Organization, type OrganizationSetting, selectors, type Taken } from '@/state';
import { isSet } from '@/state/rows';

type Saved = Partial<Pick<Organization, 'organization_id' | 'setting'>>;

/** The last press counts, so changes must not overtake each other. */
const inOrder = createQueue();

const save = (changes: OrganizationSetting) =>
  inOrder(async () => {
    let now: Saved | undefined;
    // If the post fails, the check reads the organization and tells whether all the requested
    // values are there, in which case the change did arrive.
    const reply = await unlessArrived(postRequest('employee/update-setting', changes), async () => {
      now = (await getRequest('auth/organization', undefined, { quiet: true })).data;
      const names = Object.keys(changes) as (keyof OrganizationSetting)[];
      return names.every(name => isSet(now?.setting?.[name]) === isSet(changes[name]));
    });
    // Without a reply, what the check has read takes its place.
    return reply ? reply.data : now;
  });

/** The switches then show what the service has actually stored, and the reminders of shifts follow them. */
function* keep({ organization_id, setting }: Saved) {
  const organization = yield* select(selectors.getUserOrganization);
  const user = yield* select(selectors.getUser);
  // Only the setting is taken from the answer; the other fields stay as they are in the store now.
  if (organization_id && organization)
    yield* put(actions.setUserOrganization({ ...organization, user, setting }));
  yield* put(actions.fetchCurrentEmployeeShift());
}

export function* updateUserSettings({ payload }: Taken<'UPDATE_USER_SETTINGS'>) {
  const { cb, ...changes } = payload;
  let saved: Saved;
  try {
    // An empty answer becomes {}, so keep leaves the organization alone but still fetches the
    // shift.
    saved = (yield* call(save, changes)) ?? {};
  } catch (error) {
    notify(error);
    tellFailure(error, true);
    return cb?.({}, true);
  }
  cb?.(saved);
  yield* keep(saved);
}
