import { takeLatest } from 'typed-redux-saga';
import { later, type Workflows } from '../watch';

const avatar = () => import('./avatar');
const employees = () => import('./employees');
const notifications = () => import('./notifications');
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
  GET_TASK_PERMISSION_REQUEST: [takeLatest, later(tasks, 'loadTaskPermission')],
  GET_LIST_BUNDLE_REQUEST: [takeLatest, later(tasks, 'loadBundles')],
  GET_LIST_LABEL_REQUEST: [takeLatest, later(tasks, 'loadLabels')],
  GET_LIST_FIELDS_REQUEST: [takeLatest, later(tasks, 'loadCustomFields')],
};
