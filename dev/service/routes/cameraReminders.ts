import { createPart } from '../company/part';
import type { Routes } from '../route';

const optionsOf = createPart(() => new Map<unknown, object>());

export const routes: Routes = {
  'GET camera-ai/employee-option': ({ company, query }) => optionsOf(company).get(query.user_id) ?? {},
  'POST camera-ai/update-employee-option': ({ company, body }) => {
    const { user_id, ...options } = body;
    optionsOf(company).set(String(user_id), options);
  },
};
