import type { Analytics } from './analytics.types';

export const analytics: Analytics = {
  start() {},
  track() {},
  time() {},
  identify() {},
  registerOnce() {},
  reset() {},
  setUserProperty() {},
};
