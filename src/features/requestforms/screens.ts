import { type ScreenTable, withProps } from '@/services/navigation/screenTable';

const allowance = () => import('./Allowance');

export const screens = {
  REQUEST_FORM: () => import('./CustomRequest'),
  REQUEST_BUSINESS_TRIP: () => import('./BusinessTrip'),
  CREATE_LATE_SOON_REQUEST: () => import('./LateArrival'),
  REQUEST_CHANGE_SHIFT: () => import('./ShiftChange'),
  CREATE_REGISTER_SHIFT_REQUEST: () => import('./ShiftRequest'),
  CREATE_EMPLOYEE_SHIFT_REQUEST: () => import('./Correction'),
  CREATE_OVERTIME_REQUEST: () => import('./Overtime'),
  CREATE_MEAL_REQUEST: () => import('./Meal'),
  CREATE_WORK_QUIT_REQUEST: () => import('./Resignation'),
  CREATE_GENERAL_REQUEST: () => import('./General'),
  CREATE_ADVANCE_REIMBURSEMENT_REQUEST: () => import('./AdvanceReimbursement'),
  CREATE_PAYMENT_REQUEST: () => import('./Payment'),
  CREATE_PAYMENT_COST_REQUEST: () => import('./PaymentCost'),
  CREATE_PURCHASE_REQUEST: () => import('./Purchase'),
  CREATE_BORROW_REQUEST: () => import('./BorrowItems'),
  CREATE_BORROW_VEHICLE_REQUEST: () => import('./BorrowVehicle'),
  CREATE_ADVANCE_REQUEST: withProps(allowance, { type: 'advance' }),
  REQUEST_DISCIPLINE: withProps(allowance, { type: 'discipline' }),
  REQUEST_BONUS: withProps(allowance, { type: 'bonus' }),
  MODAL_CHOOSE_APPROVER: () => import('./ChooseApprover'),
  CREATE_REQUEST_LEAVE: () => import('./leave/LeaveForm'),
} satisfies ScreenTable;
