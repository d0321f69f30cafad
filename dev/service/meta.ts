/*
 * Answers the version check with fixed values, whatever is sent.
 */
import type { Call, Routes } from './route';

export const metaRoutes: Routes<Call> = {
  'POST meta/check-version': () => ({ versionCode: 1, accept_versionCode: 1, url_app: '', message: '' }),
};
