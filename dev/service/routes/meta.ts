/*
 * Answers the version check with the same fixed values each time.
 */
import type { OpenRoutes } from '../route';

export const openRoutes: OpenRoutes = {
  'POST meta/check-version': () => ({ versionCode: 1, accept_versionCode: 1, url_app: '', message: '' }),
};
