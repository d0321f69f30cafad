import type { Call, Routes } from '../route';

export const openRoutes: Routes<Call> = {
  'POST meta/check-version': () => ({ versionCode: 1, accept_versionCode: 1, url_app: '', message: '' }),
};
