import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/requests';
import { findByType, type RequestType } from '@/services/constants';
import { writeDate } from '@/services/dates';
import { inBrackets, joinTimes } from '@/services/dates/shiftTimes';
import type { EmployeeRequest, RequestLine } from '@/state';
import { correctionRows } from './correction';
import type { CardRows } from './RequestCard';
import {
  answersOf,
  listNames,
  sumUp,
  toAmount,
  toDateAndTime,
  toDates,
  toTimes,
  writeAnswer,
} from './values';

type ToRows = (request: EmployeeRequest) => CardRows;

const count = (lines: readonly RequestLine[] = [], write = ({ amount = 0 }: RequestLine) => `${amount}`) =>
  lines.map(line => `${line.name ?? line.content ?? ''} (${write(line)})`).join(', ');

const reason = ({ reason: why, note }: EmployeeRequest, label = Common.reason) => ({
  label,
  value: why || note,
});

function leaveRows(request: EmployeeRequest): CardRows {
  const { from_date, to_date, from_time, to_time, workingday_config, shifts } = request;
  const hours = from_date === to_date && from_time && to_time ? `, ${joinTimes(from_time, to_time)}` : '';
  return [
    [
      { label: Common.date, value: toDates(from_date, to_date) + hours, isMain: true, isWide: true },
      { label: Messages.type_leave, value: workingday_config?.name },
    ],
    [{ label: Common.shift, value: listNames(shifts), isWide: true }, reason(request)],
  ];
}

const allowanceRows: ToRows = ({ title, allowance_name, allowance_day, amount }) => [
  [
    { label: Common.title, value: title },
    { label: Common.type, value: allowance_name },
  ],
  [
    { label: Common.date, value: writeDate(allowance_day) },
    { label: Common.amount_of_money, value: toAmount(amount), isMain: true },
  ],
];

function shiftChangeRows(request: EmployeeRequest): CardRows {
  const { from_shift_obj, from_employee_shift_obj, from_working_day } = request;
  const { to_user_obj, to_shift_obj, to_employee_shift_obj, to_working_day } = request;
  const on = (day?: string) => day && inBrackets(writeDate(day));
  const current = {
    label: Messages.current_shift,
    value: (from_shift_obj ?? from_employee_shift_obj)?.name,
    detail: on(from_working_day),
  };
  const receiver = [
    { label: Messages.staff_are_asked_to_change, value: to_user_obj?.name },
    {
      label: Messages.new_shift,
      value: (to_shift_obj ?? to_employee_shift_obj)?.name,
      detail: on(to_working_day),
      isMain: true,
    },
  ];
  return [
    [current, reason(request)],
    to_user_obj?.name ? receiver : [{ label: Messages.empty_to_user, isNote: true }],
  ];
}

/** The first answers. */
function customRows(request: EmployeeRequest): CardRows {
  const answers = answersOf(request).slice(0, 4);
  const cells = answers.map(answer => ({ label: answer.field_name ?? '', value: writeAnswer(answer) }));
  return cells.length ? [cells.slice(0, 2), cells.slice(2)] : [[{ label: Common.no_data, isNote: true }]];
}

/** What the cards of each type show. */
const table: Readonly<Record<RequestType, ToRows>> = {
  'employee-shift': correctionRows,
  onleave: leaveRows,
  advance: allowanceRows,
  discipline: allowanceRows,
  bonus: allowanceRows,
  'shift-change': shiftChangeRows,
  'business-trip': ({ from_time, to_time, shifts, place }) => [
    [
      { label: Common.start_date, value: toDateAndTime(from_time), isMain: true },
      { label: Common.end_date, value: toDateAndTime(to_time), isMain: true },
    ],
    [
      { label: Common.shift, value: listNames(shifts) },
      { label: Messages.place, value: place },
    ],
  ],
  overtime: ({ start_time, end_time, overtime_type, reason: note }) => [
    [
      { label: Common.date, value: toDates(start_time, end_time), isMain: true, isWide: true },
      { label: Common.time, value: toTimes(start_time, end_time), isMain: true },
    ],
    [
      { label: Common.type, value: overtime_type?.name, isWide: true },
      { label: Lists.note, value: note },
    ],
  ],
  payment: ({ date, total_amount, payment_type, purpose }) => [
    [
      { label: Common.date, value: writeDate(date) },
      {
        label: Messages.total_amount,
        value: total_amount === undefined ? '' : toAmount(total_amount),
        isMain: true,
      },
    ],
    [
      { label: Common.payment_type, value: payment_type?.name },
      { label: Messages.payment_purpose, value: purpose },
    ],
  ],
  'borrow-vehicle': ({ from_date, to_date, amount, start_point, end_point, ...request }) => [
    [
      { label: Common.date, value: toDates(from_date, to_date), isMain: true, isWide: true },
      { label: Common.number, value: amount === undefined ? '' : `${amount}` },
    ],
    [
      { label: Messages.place, value: [start_point, end_point].filter(Boolean).join(' - '), isWide: true },
      reason(request),
    ],
  ],
  purchase: ({ products, date, payment_type }) => [
    [
      { label: Common.detail, value: count(products) },
      { label: Messages.total_amount, value: toAmount(sumUp(products)), isMain: true },
    ],
    [
      { label: Common.date, value: writeDate(date) },
      { label: Common.payment_type, value: payment_type?.name },
    ],
  ],
  'payment-cost': ({ costs, ...request }) => [
    [{ label: Messages.cost_type, value: count(costs, ({ price }) => toAmount(price)) }],
    [{ label: Messages.total_amount, value: toAmount(sumUp(costs)), isMain: true }, reason(request)],
  ],
  'borrow-items': ({ from_date, to_date, items }) => [
    [
      { label: Common.start_date, value: writeDate(from_date), isMain: true },
      { label: Common.end_date, value: writeDate(to_date), isMain: true },
    ],
    [{ label: Common.detail, value: count(items) }],
  ],
  'late-soon': ({ from_time, to_time, shifts, ...request }) => [
    [
      { label: Common.start_time, value: toDateAndTime(from_time), isMain: true },
      { label: Common.end_time, value: toDateAndTime(to_time), isMain: true },
    ],
    [{ label: Common.shift, value: listNames(shifts) }, reason(request, Lists.note)],
  ],
  meal: ({ date, shift_obj, meal_coefficient, meal_type_obj }) => [
    [
      { label: Common.date, value: writeDate(date), isMain: true },
      ...(shift_obj ? [{ label: Common.shift, value: shift_obj.name }] : []),
    ],
    [
      { label: Messages.meal_coefficient, value: `${meal_coefficient ?? ''}` },
      { label: Common.type, value: meal_type_obj?.name },
    ],
  ],
  'quit-work': ({ date, handover_user_obj, ...request }) => [
    [
      { label: Common.date, value: writeDate(date), isMain: true },
      ...(handover_user_obj ? [{ label: Messages.handover_employee, value: handover_user_obj.name }] : []),
    ],
    [reason(request)],
  ],
  'general-request-form': ({ sub_request_type_obj, detail_items, total_money, date }) => [
    [
      { label: Common.type, value: sub_request_type_obj?.name },
      { label: Common.detail, value: count(detail_items) },
    ],
    [
      { label: Messages.total_amount, value: toAmount(total_money), isMain: true },
      { label: Common.date, value: writeDate(date) },
    ],
  ],
  'advance-reimbursement': ({ date, title, detail_items, total_money }) => [
    [
      { label: Common.date, value: writeDate(date) },
      { label: Common.title, value: title },
    ],
    [
      { label: Common.detail, value: count(detail_items) },
      { label: Messages.total_amount, value: toAmount(total_money), isMain: true },
    ],
  ],
  'register-shift': ({ date, shift_week_obj, ...request }) => [
    [
      { label: Common.date, value: writeDate(date?.split(' ')[0]) || '-:-', isMain: true },
      { label: Common.shift, value: shift_week_obj?.name },
    ],
    [reason(request, Lists.note)],
  ],
};

export const rowsOf: ToRows = request => (findByType(table, request.type) ?? customRows)(request);
