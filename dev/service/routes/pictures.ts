import { HttpError } from '../reply';
import type { Call, Routes } from '../route';

export const openRoutes: Routes<Call> = {
  /** Nobody has uploaded one. */
  'GET /api/upload/user-avatar/:id/': () => {
    throw new HttpError(404);
  },
};
