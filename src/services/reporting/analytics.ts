import { config } from '@/platform/config';
import { analytics } from '@/platform/reporting/analytics';
import type { Properties } from '@/platform/reporting/analytics.types';

analytics.start(config.MIXPANNEL_KEY);

/** Overlays, which don't count as screens that the user visits. */
const excludeComponentArray: readonly string[] = [
  'NETWORK_DISCONNECTED_ALERT',
  'SPINNER',
  'CODEPUSH_PROGRESS',
  'CUSTOM_ALERT_MODAL',
  'CUSTOM_CONFIRM_MODAL',
  'MODAL_LOCKSCREEN_CONFIRM',
];

const isExcluded = (event: string) => excludeComponentArray.some(name => name === event);

/** Each screen shown is tracked as an event named after its id, and timed under the same name. */
export function eventTrack(event: string, properties?: Properties) {
  if (!isExcluded(event)) analytics.track(event, properties);
}

export function timeEvent(event: string) {
  if (!isExcluded(event)) analytics.time(event);
}

export const { identify, reset, setUserProperty, registerOnce: registerSuperPropertiesOnce } = analytics;
