import { takeLatest } from 'typed-redux-saga';
import { later, type Workflows } from '../watch';

const avatar = () => import('./avatar');
const employees = () => import('./employees');
const notifications = () => import('./notifications');
const requestTabs = () => import('./requestTabs');
const shiftForm = () => import('./shiftForm');
const shiftManagement = () => import('./shiftManagement');
const shiftRegister = () => import('./shiftRegister');
const shop = () => import('./shop');
const tasks = () => import('./tasks');

export const sessionWorkflows: Workflows = {
  GET_SHOP_REQUEST: [takeLatest, later(shop, 'loadShop')],
  GET_ONBOARDING_STEP_REQUEST: [takeLatest, later(shop, 'loadOnboardingSteps')],
  GET_NUMBER_OF_NOTIFICATION: [takeLatest, later(notifications, 'countUnread')],
  MARK_NOTIFICATION_AS_READ_REQUEST: [takeLatest, later(notifications, 'readOpened')],
  RESET_NOTIFICATION_COUNT: [takeLatest, later(notifications, 'readAll')],
  POST_AVATAR_REQUEST: [takeLatest, later(avatar, 'postAvatar')],
  FETCH_EMPLOYEE_DETAIL_REQUEST: [takeLatest, later(employees, 'loadEmployee')],
  GET_DATA_REQUEST_TABS_REQUEST: [takeLatest, later(requestTabs, 'loadRequestTabs')],
  FETCH_SHIFT_LIST_REQUEST: [takeLatest, later(shiftManagement, 'loadShiftList')],
  FETCH_WEEKLY_SHIFT_LIST_REQUEST: [takeLatest, later(shiftManagement, 'loadStaff')],
  SHIFT_LIST_CONFIRM_REQUEST: [takeLatest, later(shiftManagement, 'confirmShift')],
  CREATE_SHIFT_FOR_EMPLOYEE_REQUEST: [takeLatest, later(shiftManagement, 'placeEmployees')],
  REJECT_SHIFT_IN_WORKING_DAY_REQUEST: [takeLatest, later(shiftManagement, 'removeEmployee')],
  ADD_SHIFT_REQUEST: [takeLatest, later(shiftForm, 'createShift')],
  UPDATE_SHIFT_REQUEST: [takeLatest, later(shiftForm, 'updateShift')],
  FETCH_DATA_SHIFT_REGISTER_REQUEST: [takeLatest, later(shiftRegister, 'loadOffer')],
  REGISTER_SHIFT_REQUEST: [takeLatest, later(shiftRegister, 'register')],
  REJECT_SHIFT_REQUEST: [takeLatest, later(shiftRegister, 'withdraw')],
  GET_TASK_PERMISSION_REQUEST: [takeLatest, later(tasks, 'loadTaskPermission')],
  GET_LIST_BUNDLE_REQUEST: [takeLatest, later(tasks, 'loadBundles')],
  GET_LIST_LABEL_REQUEST: [takeLatest, later(tasks, 'loadLabels')],
  GET_LIST_FIELDS_REQUEST: [takeLatest, later(tasks, 'loadCustomFields')],
};
