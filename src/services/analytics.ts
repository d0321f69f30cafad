import { analytics } from '@/platform/analytics';
import type { Properties } from '@/platform/analytics.types';
import { config } from '@/platform/config';
import type { ScreenId } from './screenIds';

analytics.start(config.MIXPANNEL_KEY);

/** Overlays and headers: the user is never "on" one. */
const excludeComponentArray: readonly ScreenId[] = [
  'NETWORK_DISCONNECTED_ALERT',
  'SPINNER',
  'NOTIFICATION',
  'CHAT_DETAIL_HEADER',
  'HEADER_BRANCH_SELECT',
  'LEFT_HEADER',
  'SYSTEM_ALERT',
  'HEADER_TASK',
  'HEADER',
  'CODEPUSH_PROGRESS',
  'CUSTOM_ALERT_MODAL',
  'CUSTOM_CONFIRM_MODAL',
  'MODAL_LOCKSCREEN_CONFIRM',
];

const isExcluded = (event: string) => excludeComponentArray.some(name => name === event);

/** Each shown screen is an event under its id, with a timer of the same name. */
export function eventTrack(event: string, properties?: Properties) {
  if (!isExcluded(event)) analytics.track(event, properties);
}

export function timeEvent(event: string) {
  if (!isExcluded(event)) analytics.time(event);
}

export const { identify, reset, setUserProperty, registerOnce: registerSuperPropertiesOnce } = analytics;
