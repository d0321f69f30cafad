import * as icons from '@/icons/requests';

const known: Readonly<Record<string, typeof icons.IconRequestOnleave>> = {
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
  'register-shift': icons.IconRequestRegisterShift,
  discipline: icons.IconRequestDiscipline,
  bonus: icons.IconRequestBonus,
  'shift-change': icons.IconRequestChangeShift,
};

/** Types that the company has added look like the general form. */
export const iconOf = (type: string) =>
  (Object.hasOwn(known, type) ? known[type] : undefined) ?? icons.IconRequestGeneralForm;
