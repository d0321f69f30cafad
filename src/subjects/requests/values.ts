import { findText, getIntl } from '@/messages/catalogue';
import { TypeNames } from '@/messages/requests';
import { formatWithShopFormats, writeDate } from '@/services/dates';
import { joinTimes } from '@/services/dates/shiftTimes';
import { formatDecimalNumberWithoutRoundUp, number_format } from '@/services/words/numbers';
import type { EmployeeRequest, RequestLine } from '@/state';

/** How cards and pages write what a request holds. Times are the service's own, and stay as they are. */

const writeAs = (pattern: string) => (time?: string) =>
  time ? formatWithShopFormats(time).format(pattern) : '';
const toTime = writeAs('HH:mm');
export const toDateAndTime = writeAs('DD.MM.YYYY HH:mm');

/** One day, or the first and the last. */
export const toDates = (from?: string, to?: string) => {
  const [first, last] = [writeDate(from), writeDate(to)];
  return !last || first === last ? first : `${first} - ${last}`;
};
export const toTimes = (from?: string, to?: string) => joinTimes(toTime(from), toTime(to));

export const toAmount = (amount?: number | string) => number_format(amount ?? 0, 2, true);

/** Some rows have a number of things, all have a price. */
export const sumUp = (lines: readonly RequestLine[] = []) =>
  lines.reduce((sum, { amount = 1, price = 0 }) => sum + Number(amount) * Number(price), 0);

export const listNames = (rows: readonly { readonly name?: string }[] = []) =>
  rows.map(({ name }) => name).join(', ');

export function nameType({ type, type_obj, type_name }: EmployeeRequest) {
  const known = findText(TypeNames, type?.replaceAll('-', '_'));
  return type_obj?.label ?? type_name ?? (known && getIntl().formatMessage(known));
}

/** An advance of the company and its settlement have the same type; that of a salary goes by our own name. */
export function nameOnCard(request: EmployeeRequest) {
  if (request.type === 'advance') return nameType({ ...request, type_obj: undefined });
  return (
    (request.type === 'advance-reimbursement' && request.sub_request_type_obj?.name) || nameType(request)
  );
}

type Answer = NonNullable<NonNullable<EmployeeRequest['custom_fields']>['type_default']>[number];

/** What was entered into the form of a type of the company's own. Its files are attachments. */
export const answersOf = ({ custom_fields }: EmployeeRequest) =>
  (custom_fields?.type_default ?? []).filter(({ type }) => type !== 'upload');

export function writeAnswer({ type, value_content, is_format_number }: Answer) {
  const text = String(value_content ?? '');
  if (!text) return '';
  if (type === 'time') return formatWithShopFormats(text, 'HH:mm').format('HH:mm');
  if (/^\d{4}-\d\d-\d\d$/.test(text)) return writeDate(text);
  return type === 'number' && is_format_number ? formatDecimalNumberWithoutRoundUp(text) : text;
}
