import type { EmployeeRequest } from '@/state';

/** A request as lists and notifications know it. The detail screens load the rest. */
export type RequestInfo = Pick<EmployeeRequest, 'id' | 'type'> & Partial<EmployeeRequest>;

/** With `refreshCounts`, the numbers on the list's tabs have changed too. */
type RequestUpdated = (request: RequestInfo, refreshCounts?: boolean) => void;

interface PayRequestProps {
  readonly requestInfo: RequestInfo;
  readonly onRequestUpdated?: RequestUpdated;
}

export interface RequestDetailProps extends PayRequestProps {
  /** Told of a withdrawal. */
  readonly cancelCallback?: (request: RequestInfo) => void;
}

interface LeaveRequestProps {
  readonly data: RequestInfo;
  readonly onRequestUpdated?: RequestUpdated;
}

interface LeaveFormProps {
  readonly type_obj?: { readonly label: string };
  /** Called with the service's answer if the approvers had to be chosen. */
  readonly callbackAdd?: (created?: unknown) => void;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    REQUEST_LIST: object;
    REQUEST_DETAIL: RequestDetailProps;
    DETAIL_OVERTIME_REQUEST: PayRequestProps;
    DETAIL_ADVANCE_REQUEST: PayRequestProps;
    LEAVE_APPLICATION_DETAIL: LeaveRequestProps;
    CREATE_REQUEST_LEAVE: LeaveFormProps;
    LEAVE_HISTORY: object;
  }
}
