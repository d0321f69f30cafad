/*
 * Gathers a proposal to pay for several things: a day, a kind, a way of payment, a purpose, a list
 * of items and files. Three holders of state work side by side, one for the single values, one for
 * the item lines and one for the files, and toBody joins them into one form. The requester decides
 * whose bank account is used, and the way of payment decides whether it is shown and sent.
 */
import { Messages as Common } from '@/messages/common';
import { Messages as Requests, TypeNames } from '@/messages/requests';
import type { PropsOf } from '@/services/navigation';
import type { ElementItem } from '@/state';
import type { FormOf } from '@/subjects/requests/fields';
import { getToday } from '@/ui/calendar/period';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { useFiles } from '@/ui/files/useFiles';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { type DetailItem, DetailItems } from './DetailItems';
import type { SubType } from './endpoints';
import { toForm, toLineParts, toParts } from './form';
import { isToBank, PaymentChoice } from './PaymentChoice';
import { RequestForm } from './RequestForm';
import { SubTypeChoice } from './SubTypeChoice';
import { useBank } from './useBank';
import { findMissing, useLines } from './useLines';
import { useRequester } from './useRequester';
import { useRequestValues } from './useRequestValues';

/**
 * Used twice: as the type in the body and as the parent under which the sub types are looked up.
 */
const TYPE = 'general-request-form';

interface Values {
  readonly date: string;
  /**
   * Both choices may stay open; the body copes with either being undefined.
   */
  readonly subType?: SubType;
  readonly payment?: ElementItem;
  readonly purpose: string;
}

/** Proposes to pay for several things. */
export default function General(opened: PropsOf<'CREATE_GENERAL_REQUEST'>) {
  const { formatMessage } = useIntl();
  const { values, change, text, day } = useRequestValues<Values>(() => ({ date: getToday(), purpose: '' }));
  // A function, so that each added line can start from a fresh item. The zeros stand for numbers
  // not typed yet.
  const items = useLines((): DetailItem => ({ content: '', amount: 0, price: 0, note: '' }));
  const requester = useRequester();
  // Takes the requester's id, so the account belongs to the person the request is for, who need
  // not be the one filling in the form.
  const bank = useBank(requester.user_id);
  const files = useFiles();
  // The keys of these errors are handed on to DetailItems, which looks them up by field and line.
  // A note is left out because an item is complete without one.
  const { errors, check } = useChecks(findMissing(items.lines, ['content', 'amount', 'price']));
  const { date, subType, payment, purpose } = values;

  // Spreading false or undefined adds nothing, so the account's fields appear only for a payment
  // to a bank, and the two sub type fields appear together or not at all. The lines carry the note
  // too, although it is not checked.
  const toBody = (): FormOf<'general-request-form'> =>
    toForm(
      [
        ...toLineParts('detail_items', items.lines, ['content', 'amount', 'price', 'note']),
        ...toParts({
          date,
          status: 0,
          type: TYPE,
          payment_type_id: payment?.id,
          ...(isToBank(payment) && bank.account),
          ...(subType && { sub_request_type: subType.value, sub_request_type_id: subType.id }),
          purpose,
          user_id: requester.user_id,
        }),
      ],
      files,
    );

  // The bank rows depend on the same isToBank test as the body, so an account is sent only while
  // its rows are on the form. The id of a row is taken out to serve as the React key, and the rest
  // becomes the input's props.
  return (
    <RequestForm
      {...opened}
      title={TypeNames.general_request_form}
      requester={requester}
      check={check}
      toBody={toBody}
      listed={{ date: true, purpose: true, detail_items: true }}
    >
      <FormDatePicker {...day('date', Common.date)} />
      <SubTypeChoice
        parent={TYPE}
        label={Requests.request_form_type}
        selected={subType}
        onSelect={chosen => change({ subType: chosen })}
      />
      <PaymentChoice selected={payment} onSelect={chosen => change({ payment: chosen })} />
      {isToBank(payment) && bank.rows.map(({ id, ...row }) => <FormInput key={id} {...row} />)}
      <FormInput required {...text('purpose', Requests.payment_purpose)} />
      <DetailItems items={items} errors={errors} />
      <DocumentPicker label={formatMessage(Common.documents)} files={files} />
    </RequestForm>
  );
}
