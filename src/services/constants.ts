import { config } from '@/platform/config';

/** The `type` of a request. Companies can define further types of their own. */
export const RequestTypeKey = {
  REQUEST_TYPE_ONLEAVE: 'onleave',
  REQUEST_TYPE_BUSINESS_TRIP: 'business-trip',
  REQUEST_TYPE_EMPLOYEE_SHIFT: 'employee-shift',
  REQUEST_TYPE_OVERTIME: 'overtime',
  REQUEST_TYPE_ADVANCE: 'advance',
  REQUEST_TYPE_PAYMENT: 'payment',
  REQUEST_TYPE_BORROW_VEHICLE: 'borrow-vehicle',
  REQUEST_TYPE_PURCHASE: 'purchase',
  REQUEST_TYPE_PAYMENT_COST: 'payment-cost',
  REQUEST_TYPE_BORROW_ITEMS: 'borrow-items',
  REQUEST_TYPE_LATE_SOON: 'late-soon',
  REQUEST_TYPE_MEAL: 'meal',
  REQUEST_TYPE_WORK_QUIT: 'quit-work',
  REQUEST_TYPE_DISCIPLINE: 'discipline',
  REQUEST_TYPE_BONUS: 'bonus',
  GENERAL_REQUEST_FORM: 'general-request-form',
  REQUEST_TYPE_ADVANCE_REIMBURSEMENT: 'advance-reimbursement',
  REQUEST_TYPE_REGISTER_SHIFT: 'register-shift',
  REQUEST_TYPE_CHANGE_SHIFT: 'shift-change',
} as const;

export type RequestType = (typeof RequestTypeKey)[keyof typeof RequestTypeKey];

/** What a table holds for the type of a request. Undefined for one that the company has added. */
export const findByType = <T>(table: Readonly<Record<RequestType, T>>, type: unknown): T | undefined =>
  Object.hasOwn(table, String(type)) ? table[type as RequestType] : undefined;

/** Who sends the one-time code of a sign-in: Firebase, or the service itself. */
export const AuthType = { AUTH_TYPE_FIREBASE: 'firebase', AUTH_TYPE_SMS: 'hoxly_otp' } as const;

/** Both the id and the name of the channel. The misspelling must stay: installed apps use this channel. */
export const LOCAL_NOTIFICATION_CHANNEL = 'chanel-hoxly';

/** Files with these extensions are shown as videos. */
export const VIDEO_EXTENSIONS = [
  'mov',
  '3gp',
  'mp4',
  'm4v',
  'avi',
  'flv',
  'amv',
  'wmv',
  'mng',
  'qt',
] as const;

export const { SUPPORT_EMAIL } = config;
