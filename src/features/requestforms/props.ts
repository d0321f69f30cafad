import type { Place } from '@/records/newRows';
import type { Path } from '@/services/rest/endpoints';
import type { EmployeeRequest } from '@/state';
import type { RequestType } from '@/subjects/endpoints';
import type { ApprovalStep, RequestBody } from '@/subjects/requests/approvers';
import type { AnyListed } from '@/subjects/requests/listed';
import type { RequestPath, RequestSubmitReply } from '@/subjects/requests/useRequestSubmission';

interface LeaveFormProps {
  readonly type_obj?: { readonly label: string };
}

interface RequestFormProps {
  readonly type_obj?: RequestType;
}

export interface ShiftReceiverProps {
  readonly type: 'update-receiver';
  /** The request whose receiver is still to be named. */
  readonly data: EmployeeRequest;
}

type ShiftChangeProps = (RequestFormProps & { readonly type?: undefined }) | ShiftReceiverProps;

export interface ApproverChoiceProps {
  /** What the form has sent, to be sent again with the approvers. */
  readonly param: RequestBody;
  readonly steps: readonly ApprovalStep[];
  /** Relative to the REST base URL. */
  readonly api: RequestPath;
  readonly type?: string;
  readonly listed?: AnyListed;
  readonly place?: Place<Path>;
  readonly callbackRequest: (created: RequestSubmitReply) => void;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    REQUEST_FORM: RequestFormProps;
    REQUEST_BUSINESS_TRIP: RequestFormProps;
    CREATE_LATE_SOON_REQUEST: RequestFormProps;
    REQUEST_CHANGE_SHIFT: ShiftChangeProps;
    CREATE_REGISTER_SHIFT_REQUEST: RequestFormProps;
    CREATE_EMPLOYEE_SHIFT_REQUEST: RequestFormProps;
    CREATE_OVERTIME_REQUEST: RequestFormProps;
    CREATE_MEAL_REQUEST: RequestFormProps;
    CREATE_WORK_QUIT_REQUEST: RequestFormProps;
    CREATE_GENERAL_REQUEST: RequestFormProps;
    CREATE_ADVANCE_REIMBURSEMENT_REQUEST: RequestFormProps;
    CREATE_PAYMENT_REQUEST: RequestFormProps;
    CREATE_PAYMENT_COST_REQUEST: RequestFormProps;
    CREATE_PURCHASE_REQUEST: RequestFormProps;
    CREATE_BORROW_REQUEST: RequestFormProps;
    CREATE_BORROW_VEHICLE_REQUEST: RequestFormProps;
    CREATE_ADVANCE_REQUEST: RequestFormProps;
    REQUEST_DISCIPLINE: RequestFormProps;
    REQUEST_BONUS: RequestFormProps;
    MODAL_CHOOSE_APPROVER: ApproverChoiceProps;
    CREATE_REQUEST_LEAVE: LeaveFormProps;
  }
}
