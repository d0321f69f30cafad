import type { EmployeeShift, Id } from '@/state';
import type { ApprovalStep, RequestBody } from '@/ui/requests/approvers';
import type { RequestPath, RequestSubmitReply } from '@/ui/requests/useRequestSubmission';

/** A field of a type of request that the company has added. */
export interface RequestFormField {
  readonly alias: string;
  /** "text", "textarea", "date", "time", "employee", "select" or "number" */
  readonly type: string;
  readonly field_name: string;
  readonly is_required?: number;
  readonly options?: readonly { readonly id: Id; readonly label: string }[];
  readonly description?: string;
  readonly is_format_number?: number;
}

interface RequestType {
  readonly label: string;
  /** The key of the type. */
  readonly value: string;
  readonly name?: string;
  readonly fields?: readonly RequestFormField[];
}

interface RequestFormProps {
  readonly type_obj?: RequestType;
}

/** What the form reads of a request whose receiver is still to be named. */
interface ShiftChange {
  readonly id: Id;
  readonly reason?: string;
  readonly from_working_day?: string;
  readonly from_user_obj?: { readonly id: Id; readonly name?: string };
  readonly from_employee_shift_obj?: EmployeeShift;
}

export interface ShiftReceiverProps {
  readonly type: 'update-receiver';
  readonly data: ShiftChange;
}

type ShiftChangeProps = (RequestFormProps & { readonly type?: undefined }) | ShiftReceiverProps;

export interface ApproverChoiceProps {
  /** What the form has sent, to be sent again with the approvers. */
  readonly param: RequestBody;
  readonly steps: readonly ApprovalStep[];
  /** Relative to the REST base URL. */
  readonly api: RequestPath;
  readonly timeoutMs?: number;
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
  }
}
