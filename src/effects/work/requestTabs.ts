import { EnvironmentConfig } from '@/services/rest/environment';
import { getParamsFromObj, getRequest } from '@/services/rest/restClient';
import { actions } from '@/state';
import type { RequestFilter, RequestTab } from '@/state/workSchedule';
import { answer } from '../answer';
import { spreadLists } from '../spreadLists';

const PATH = 'request/employee-shift-request-tabs';

export const loadRequestTabs = answer(
  (filter: RequestFilter) =>
    getRequest<readonly RequestTab[]>(
      `${EnvironmentConfig.API_RAZIDAR_URL}${PATH}?${getParamsFromObj(spreadLists(filter))}`,
      undefined,
      true,
    ),
  actions.getDataRequestTabsSuccess,
  actions.getDataRequestTabsFailed,
);
