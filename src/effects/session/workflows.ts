import { takeEvery, takeLatest } from 'typed-redux-saga';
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

const profile = () => import('./profile');
const userLocation = () => import('./userLocation');

export const appWorkflows: Workflows = {
  AVATAR_UPDATED: [takeLatest, storeAvatarVersion],
  logout: [takeLatest, logout],
  REMOVE_ONESIGNAL_TAGS: [takeLatest, removePushTags],
};

export const sessionWorkflows: Workflows = {
  LOGIN_SUCCESS: [takeLatest, loginSuccess],
  FETCH_USER_ORGANIZATION: [takeLatest, fetchUserOrganization],
  GET_PRIVILEGES_REQUEST: [takeLatest, getPrivileges],
  SET_USER: [takeLatest, storeUser],
  SET_USER_ORGANIZATION: [takeLatest, markRole],
  ADD_ONESIGNAL_TAGS: [takeLatest, addPushTags],
  UPDATE_USER_SETTINGS: [takeEvery, updateUserSettings],
  PIN_USER_LOCATION: [takeLatest, later(userLocation, 'pinUserLocation')],
  CHECK_SHOW_LOCK_SCREEN: [takeLatest, lockWhenIdle],
  CHECK_IMMEDIATELY_LOCK_SCREEN: [takeLatest, lockOnReturn],
  HIDE_MODAL_LOCK_SCREEN: [takeLatest, unlock],
  VERIFY_FIREBASE_TOKEN: [takeLatest, verifyFirebaseToken],
  SAVE_USER_PROFILE_REQUEST: [takeLatest, later(profile, 'saveUserProfile')],
};
