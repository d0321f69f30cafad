/*
 * Maps action types to the sagas that answer them, each named by its module and its export.
 */
import { later, type Workflows } from '../watch';

/**
 * Each import sits in a function, so a module is loaded when that function is called and not along
 * with this table.
 */
const avatar = () => import('./avatar');
const notifications = () => import('./notifications');
const shop = () => import('./shop');
const tasks = () => import('./tasks');

export const sessionWorkflows: Workflows = {
  GET_SHOP_REQUEST: ['latest', later(shop, 'loadShop')],
  GET_ONBOARDING_STEP_REQUEST: ['latest', later(shop, 'loadOnboardingSteps')],
  GET_NUMBER_OF_NOTIFICATION: ['latest', later(notifications, 'countUnread')],
  MARK_NOTIFICATION_AS_READ_REQUEST: ['latest', later(notifications, 'readOpened')],
  POST_AVATAR_REQUEST: ['latest', later(avatar, 'postAvatar', ({ callback }) => callback?.())],
  GET_LIST_BUNDLE_REQUEST: ['latest', later(tasks, 'loadBundles')],
  GET_LIST_LABEL_REQUEST: ['latest', later(tasks, 'loadLabels')],
};
