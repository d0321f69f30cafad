import type { EmployeeRequest } from '@/state';

/** A request as lists and notifications know it. The detail screens load the rest. */
export type RequestInfo = Pick<EmployeeRequest, 'id' | 'type'> & Partial<EmployeeRequest>;

interface RequestDetailProps {
  readonly requestInfo: RequestInfo;
}

interface LeaveRequestProps {
  readonly data: RequestInfo;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    REQUEST_LIST: object;
    REQUEST_DETAIL: RequestDetailProps;
    DETAIL_OVERTIME_REQUEST: RequestDetailProps;
    DETAIL_ADVANCE_REQUEST: RequestDetailProps;
    LEAVE_APPLICATION_DETAIL: LeaveRequestProps;
    LEAVE_HISTORY: object;
  }
}
