/*
 * Describes, for each type about money or things, which values its card shows; nothing is drawn
 * here. Each function takes a request and returns a head with the dates and rows for the rest. The
 * general form and the settlement share their rows through `toPayment`, in which the account shows
 * only for a payment type with the value 0, and the refund only if there is something to refund.
 */
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requestDetail';
import { Messages as Cards } from '@/messages/requests';
import type { RequestType } from '@/services/constants';
import type { EmployeeRequest } from '@/state';
import { sumUp, toAmount } from '@/subjects/requests/values';
import { type Body, day, ifAny, type Rows, type ToBody } from './entries';

/**
 * The marked row of the card. Callers pass either a total stored in the request or one summed up
 * from its lines.
 */
const total = (value?: number) => ({ label: Cards.total_amount, value: toAmount(value), isMain: true });

/**
 * Called first with the kind and later with the request. The kind completes the names of two
 * messages, so "bonus" reads `bonus_type` and `bonus_money`; a new kind needs both of them in the
 * catalogue.
 */
const allowanceBody =
  (kind: 'advance' | 'discipline' | 'bonus') =>
  ({ allowance_day, title, allowance_name, amount }: EmployeeRequest): Body => ({
    head: [day(allowance_day)],
    rows: [
      { label: Common.title, value: title },
      { label: Messages[`${kind}_type`], value: allowance_name },
      { label: Messages[`${kind}_money`], value: toAmount(amount), isMain: true },
    ],
  });

/** The account counts only for payments to one. */
const toAccount = ({ payment_type_obj, bank_name, account_number, account_name }: EmployeeRequest): Rows =>
  payment_type_obj && Number(payment_type_obj.value) === 0
    ? [
        { label: Common.bank_name, value: bank_name },
        { label: Common.bank_account, value: account_number },
        { label: Cards.account_name, value: account_name },
      ]
    : [];

/**
 * The sign of the amount says who owes whom, and the row shows the amount without it.
 */
function refund({ money_reimburse = 0 }: EmployeeRequest): Rows {
  // For 300 the label is the one where the employee refunds the company; for -300 it is the
  // reverse, and the value reads 300 in both cases.
  const owes =
    money_reimburse > 0 ? Messages.employee_refund_company_money : Messages.company_refund_employee_money;
  // Zero or a missing amount means that both are even, so there is no row, and the result is an
  // empty list that can still be spread.
  return money_reimburse ? [{ label: owes, value: toAmount(Math.abs(money_reimburse)) }] : [];
}

/** What the general form and the settlement of advances share. */
const toPayment = (request: EmployeeRequest): Rows => [
  total(request.total_money),
  { label: Common.payment_type, value: request.payment_type_obj?.name },
  ...ifAny(Cards.group, request.advance_group_obj?.name),
  { label: Cards.request_form_type, value: request.sub_request_type_obj?.name },
  ...toAccount(request),
  ...refund(request),
  { label: Cards.payment_purpose, value: request.purpose },
];

/** Requests about money and things. */
export const moneyBodies = {
  advance: allowanceBody('advance'),
  discipline: allowanceBody('discipline'),
  bonus: allowanceBody('bonus'),
  // The total is the one stored in the request. The account rows can be copied, for use in a
  // transfer, and they are listed whatever the payment type is, unlike those from `toAccount`.
  payment: ({ date, total_amount, payment_type, purpose, account_name, bank_name, bank_account }) => ({
    head: [day(date)],
    rows: [
      total(total_amount),
      { label: Common.payment_type, value: payment_type?.name },
      { label: Cards.payment_purpose, value: purpose },
      { label: Cards.account_name, value: account_name, canCopy: true },
      { label: Common.bank_name, value: bank_name, canCopy: true },
      { label: Common.bank_account, value: bank_account, canCopy: true },
    ],
  }),
  'borrow-vehicle': ({ from_date, to_date, amount, vehicle_type, start_point, end_point }) => ({
    head: [day(from_date, Common.from_date), day(to_date, Common.to_date)],
    rows: [
      { label: Common.number, value: `${amount ?? ''}${vehicle_type ? ` (${vehicle_type})` : ''}` },
      { label: Messages.pick_up_point, value: start_point },
      { label: Messages.destinations, value: end_point },
    ],
  }),
  // There is no stored total here, so it is summed up from the same products that the card lists
  // as lines.
  purchase: ({ date, products, payment_type }) => ({
    head: [day(date)],
    rows: [total(sumUp(products)), { label: Common.payment_type, value: payment_type?.name }],
  }),
  'payment-cost': ({ created_at, costs }) => ({ head: [day(created_at)], rows: [total(sumUp(costs))] }),
  'borrow-items': ({ from_date, to_date, items = [] }) => ({
    head: [day(from_date, Common.from_date), day(to_date, Common.to_date)],
    rows: items.map(({ name = '', amount }) => ({ label: name, value: amount })),
  }),
  'general-request-form': request => ({
    head: [day(request.date)],
    top: [{ label: Common.creator, value: request.created_user_obj?.name }],
    rows: toPayment(request),
  }),
  'advance-reimbursement': request => ({
    head: [day(request.date)],
    top: [{ label: Common.title, value: request.title }],
    rows: toPayment(request),
  }),
} satisfies Partial<Record<RequestType, ToBody>>;
