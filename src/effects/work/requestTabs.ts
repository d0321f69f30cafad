/*
 * Loads the tabs of shift requests for the filter in the action, and hands the reply or the
 * failure to the store.
 */
import { getRequest } from '@/services/rest/restClient';
import { actions } from '@/state';
import type { RequestFilter, RequestTab } from '@/state/workSchedule';
import { answer } from '../answer';

export const loadRequestTabs = answer(
  (filter: RequestFilter) =>
    getRequest<readonly RequestTab[]>('request/employee-shift-request-tabs', filter, {
      quiet: true,
      areListsIndexed: true,
    }),
  actions.getDataRequestTabsSuccess,
  actions.getDataRequestTabsFailed,
);
