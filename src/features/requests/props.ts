import type { EmployeeRequest } from '@/state';

/** A request as lists and notifications know it. The detail screens load the rest. */
export type RequestInfo = Pick<EmployeeRequest, 'id' | 'type'> & Partial<EmployeeRequest>;

interface RequestDetailProps {
  readonly requestInfo: RequestInfo;
}

interface LeaveRequestProps {
  readonly data: RequestInfo;
}

interface LeaveFormProps {
  readonly type_obj?: { readonly label: string };
}

declare module '@/services/navigation' {
  interface ScreenProps {
    REQUEST_LIST: object;
    REQUEST_DETAIL: RequestDetailProps;
    DETAIL_OVERTIME_REQUEST: RequestDetailProps;
    DETAIL_ADVANCE_REQUEST: RequestDetailProps;
    LEAVE_APPLICATION_DETAIL: LeaveRequestProps;
    CREATE_REQUEST_LEAVE: LeaveFormProps;
    LEAVE_HISTORY: object;
  }
}
