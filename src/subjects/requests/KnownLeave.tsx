/*
 * Warns that a day already has a leave request, lists what is known of that leave and asks whether
 * to go on. It only displays: the buttons and the decision belong to its user. The facts are built
 * as pairs of label and value and then drawn by one loop.
 */
import { findText } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { DayOffKinds, Messages } from '@/messages/leave';
import { Messages as Lists } from '@/messages/lists';
import { Messages as Requests } from '@/messages/requests';
import { writeDate } from '@/services/dates';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { listNames } from './values';

/** Leave that somebody has already asked for, on a day of a new request. */
export interface ExistingLeave {
  readonly name?: string;
  readonly from_date?: string;
  readonly to_date?: string;
  readonly start_time?: string;
  readonly end_time?: string;
  readonly workingday_config?: { readonly name?: string };
  readonly total_day?: number;
  readonly type_obj?: { readonly name?: string };
  readonly shifts?: readonly { readonly name?: string }[];
  readonly status?: { readonly name?: string };
}

export function KnownLeave({ leave }: { readonly leave: ExistingLeave }) {
  const { formatMessage } = useIntl();
  // Times default to an empty text because they go into templates, which would otherwise print
  // "undefined". The trim below then drops the space left after the date.
  const { name, from_date, to_date, start_time = '', end_time = '', total_day, shifts, status } = leave;
  // A known kind is shown in the user's language, any other under the name that came with the
  // leave.
  const kind = findText(DayOffKinds, leave.type_obj?.name);
  // The order here is the order on screen. Each label's id serves as React key, so a label may
  // occur only once.
  const facts = [
    [Lists.name, name],
    [Common.from_date, `${writeDate(from_date)} ${start_time}`.trim()],
    [Common.to_date, `${writeDate(to_date)} ${end_time}`.trim()],
    [Requests.type_leave, leave.workingday_config?.name],
    [Requests.total_day, total_day],
    [Common.type, kind ? formatMessage(kind) : leave.type_obj?.name],
    [Common.shift, listNames(shifts)],
    [Common.state, status?.name],
  ] as const;
  // The warning names the first day of the existing leave, even if that leave spans several.
  const day = writeDate(from_date);
  return (
    <>
      <Text align="center">{formatMessage(Messages.warning_double_onleave_request_in_day, { day })}</Text>
      {facts.map(([label, value]) => (
        <Fact key={label.id} bold label={formatMessage(label)} value={value} />
      ))}
      <Text align="center">{formatMessage(Messages.do_you_want_continue_create_dayoff)}</Text>
    </>
  );
}
