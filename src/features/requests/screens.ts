import { readId, type ScreenTable } from '@/services/navigation/screenTable';
import { PrivilegeKeys } from '@/services/session/privilegeKeys';
import type { RequestInfo } from './props';

type Data = Readonly<Record<string, unknown>>;

function readRequest(data: Data): RequestInfo | undefined {
  const record = readId(data);
  return record && { ...record, type: String(data.type ?? '') };
}

const detail = {
  load: () => import('./detail/RequestDetail'),
  read(data: Data) {
    const requestInfo = readRequest(data);
    return requestInfo && { requestInfo };
  },
};

export const screens = {
  REQUEST_LIST: {
    load: () => import('./list/RequestList'),
    read: () => ({}),
    right: PrivilegeKeys.MANAGER_REQUESTS_BUTTON,
  },
  REQUEST_DETAIL: detail,
  DETAIL_OVERTIME_REQUEST: detail,
  DETAIL_ADVANCE_REQUEST: detail,
  LEAVE_HISTORY: { load: () => import('./leave/LeaveHistory'), read: () => ({}) },
  LEAVE_APPLICATION_DETAIL: {
    load: () => import('./detail/LeaveDetail'),
    read(data) {
      const record = readRequest(data);
      return record && { data: record };
    },
  },
} satisfies ScreenTable;
