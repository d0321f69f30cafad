import { config } from '@/platform/config';
import { analytics } from '@/platform/reporting/analytics';

analytics.start(config.MIXPANNEL_KEY);

export const {
  track: eventTrack,
  time: timeEvent,
  identify,
  reset,
  setUserProperty,
  registerOnce: registerSuperPropertiesOnce,
} = analytics;
