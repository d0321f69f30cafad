/*
 * Collects a request to borrow items for a span of days. The dates and the note live in the
 * request values, and the items in a list of lines that can change in number, each with a name and
 * an amount. The checks look at the lines alone, and toBody joins lines, plain fields and files
 * into one form for RequestForm to send.
 */
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/requestForms';
import { TypeNames } from '@/messages/requests';
import type { PropsOf } from '@/services/navigation';
import type { FormOf } from '@/subjects/requests/fields';
import { getToday } from '@/ui/calendar/period';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { useFiles } from '@/ui/files/useFiles';
import { FormAmount } from '@/ui/form/FormAmount';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { LineBlock } from '@/ui/form/LineBlock';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { toForm, toLineParts, toParts } from './form';
import { RequestForm } from './RequestForm';
import { findMissing, useLines } from './useLines';
import { useRequester } from './useRequester';
import { useRequestValues } from './useRequestValues';

export default function BorrowItems(opened: PropsOf<'CREATE_BORROW_REQUEST'>) {
  const { formatMessage } = useIntl();
  // Both dates start at today, so an untouched form asks for a single day.
  const { values, text, day } = useRequestValues(() => ({
    from_date: getToday(),
    to_date: getToday(),
    note: '',
  }));
  // Makes a blank line. The names used here are the ones that findMissing checks and toLineParts
  // sends, so a new field has to be added in all three places.
  const items = useLines(() => ({ name: '', amount: '' }));
  const requester = useRequester();
  const files = useFiles();
  // Errors are filed under the field's name and the line's key: a line with key 3 and no amount
  // gets its error under "amount 3". By key and not by position, an error stays with its line when
  // others come or go.
  const { errors, check } = useChecks(findMissing(items.lines, ['name', 'amount']));

  // Items turn into parts under the name items, and the single fields follow them. The note is
  // sent even when empty, as no check demands it.
  function toBody(): FormOf<'borrow-items'> {
    const { note, from_date, to_date } = values;
    const fields = { status: 0, type: 'borrow-items', note, from_date, to_date, user_id: requester.user_id };
    return toForm([...toLineParts('items', items.lines, ['name', 'amount']), ...toParts(fields)], files);
  }

  // A change in a line passes just the typed field along with the line's key. A line marked as
  // added takes the focus, so typing can go on without another press.
  return (
    <RequestForm
      {...opened}
      title={TypeNames.borrow_items}
      requester={requester}
      check={check}
      toBody={toBody}
      listed={{ from_date: true, to_date: true, note: true, items: true }}
    >
      <FormDatePicker {...day('from_date', Common.from_date)} />
      <FormDatePicker {...day('to_date', Common.to_date)} />
      <FormTextArea {...text('note', Lists.note)} />
      <LineBlock
        lines={items}
        renderLine={({ key, name, amount }, isAdded) => (
          <>
            <FormInput
              required
              autoFocus={isAdded}
              label={formatMessage(Messages.product_name)}
              value={name}
              error={errors[`name ${key}`]}
              onChangeText={typed => items.change(key, { name: typed })}
            />
            <FormAmount
              required
              label={formatMessage(Common.number)}
              value={amount}
              error={errors[`amount ${key}`]}
              onChangeText={typed => items.change(key, { amount: typed })}
            />
          </>
        )}
      />
      <DocumentPicker label={formatMessage(Common.documents)} files={files} />
    </RequestForm>
  );
}
