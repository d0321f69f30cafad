/*
 * Ties action types to the sagas and functions that handle them, each with a mode for runs that
 * overlap. The session's workflows are listed apart from those of the app, which include the
 * logout.
 */
import { updateUserSettings } from '../settings';
import { later, type Workflows } from '../watch';
import { lockOnReturn, lockWhenIdle, unlock } from './appLock';
import { verifyFirebaseToken } from './enterSession';
import { markRole } from './identity';
import { loginSuccess } from './login';
import { logout } from './logout';
import { fetchUserOrganization } from './organization';
import { getPrivileges } from './privileges';
import { addPushTags, removePushTags } from './pushTags';
import { storeAvatarVersion, storeUser } from './storedUser';

/**
 * Imported when called rather than at start, so the profile code is loaded on demand through
 * later.
 */
const profile = () => import('./profile');

export const appWorkflows: Workflows = {
  AVATAR_UPDATED: ['latest', storeAvatarVersion],
  logout: ['latest', logout],
  REMOVE_ONESIGNAL_TAGS: ['latest', removePushTags],
};

/**
 * UPDATE_USER_SETTINGS is the one entry marked 'every': each of its runs waits its turn in a queue
 * and has its own callback to answer.
 */
export const sessionWorkflows: Workflows = {
  LOGIN_SUCCESS: ['latest', loginSuccess],
  FETCH_USER_ORGANIZATION: ['latest', fetchUserOrganization],
  GET_PRIVILEGES_REQUEST: ['latest', getPrivileges],
  SET_USER: ['latest', storeUser],
  SET_USER_ORGANIZATION: ['latest', markRole],
  ADD_ONESIGNAL_TAGS: ['latest', addPushTags],
  UPDATE_USER_SETTINGS: ['every', updateUserSettings],
  CHECK_SHOW_LOCK_SCREEN: ['latest', lockWhenIdle],
  CHECK_IMMEDIATELY_LOCK_SCREEN: ['latest', lockOnReturn],
  HIDE_MODAL_LOCK_SCREEN: ['latest', unlock],
  VERIFY_FIREBASE_TOKEN: ['latest', verifyFirebaseToken],
  SAVE_USER_PROFILE_REQUEST: ['latest', later(profile, 'saveUserProfile')],
};
