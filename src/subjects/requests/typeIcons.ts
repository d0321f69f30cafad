import * as icons from '@/icons/requests';
import { findByType } from '@/services/constants';

const known = {
  onleave: icons.IconRequestOnleave,
  'business-trip': icons.IconRequestBusinessTrip,
  'employee-shift': icons.IconRequestEmployeeShift,
  overtime: icons.IconRequestOvertime,
  advance: icons.IconRequestAdvance,
  'advance-reimbursement': icons.IconRequestAdvance,
  payment: icons.IconRequestPayment,
  'borrow-vehicle': icons.IconRequestBorrowVehicle,
  purchase: icons.IconRequestPurchase,
  'payment-cost': icons.IconRequestPaymentCost,
  'borrow-items': icons.IconRequestBorrowItems,
  'late-soon': icons.IconRequestLateSoon,
  meal: icons.IconRequestMeal,
  'quit-work': icons.IconRequestQuitWork,
  'general-request-form': icons.IconRequestGeneralForm,
  'register-shift': icons.IconRequestRegisterShift,
  discipline: icons.IconRequestDiscipline,
  bonus: icons.IconRequestBonus,
  'shift-change': icons.IconRequestChangeShift,
};

export const iconOf = (type: unknown) => findByType(known, type);
