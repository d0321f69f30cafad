/*
 * Collects and sends a request for an advance or for the settlement of earlier ones. The sub type
 * steers the form: it decides whether advances must be picked, while the payment type decides
 * whether bank details are asked for and sent. Plain fields live in the request values, and detail
 * lines, requester, bank account and files each in a hook of their own. RequestForm receives the
 * check and toBody, which brings these sources together into one form.
 */
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/requestForms';
import { Messages as Requests, TypeNames } from '@/messages/requests';
import type { PropsOf } from '@/services/navigation';
import type { ElementItem, Unit } from '@/state';
import type { FormOf } from '@/subjects/requests/fields';
import { getToday } from '@/ui/calendar/period';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { useFiles } from '@/ui/files/useFiles';
import { FormChoice, FormChoices } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { type DetailItem, DetailItems } from './DetailItems';
import type { OpenAdvance, SubType } from './endpoints';
import { toForm, toLineParts, toParts } from './form';
import { isToBank, PaymentChoice } from './PaymentChoice';
import { RequestForm } from './RequestForm';
import { SubTypeChoice } from './SubTypeChoice';
import { useBank } from './useBank';
import { findMissing, useLines } from './useLines';
import { useRequester } from './useRequester';
import { useRequestValues } from './useRequestValues';

/**
 * Used twice: as the type in the body and as the parent whose sub types are offered.
 */
const TYPE = 'advance-reimbursement';

/**
 * The optional fields start undefined because nothing is preselected. Of these, the sub type and
 * the payment are checked before sending, and the group may stay open.
 */
interface Values {
  readonly title: string;
  readonly date: string;
  readonly group?: Unit;
  readonly subType?: SubType;
  readonly advances: readonly OpenAdvance[];
  readonly payment?: ElementItem;
  readonly purpose: string;
}

/** Asks for an advance, or accounts for what was spent of earlier ones. */
export default function AdvanceReimbursement(opened: PropsOf<'CREATE_ADVANCE_REIMBURSEMENT_REQUEST'>) {
  const { formatMessage } = useIntl();
  const { values, change, text, day } = useRequestValues<Values>(() => ({
    title: '',
    date: getToday(),
    advances: [],
    purpose: '',
  }));
  // Given as a function, so that each blank line can be an object of its own. Amount and price are
  // kept as the typed text.
  const items = useLines((): DetailItem => ({ content: '', amount: '', price: '', note: '' }));
  // The callback empties the chosen advances. They are listed by user_id, so they belong to the
  // requester for whom they were picked and must not go out under another.
  const requester = useRequester(() => change({ advances: [] }));
  // Called whatever the payment type is, since a hook may not depend on a condition. Whether the
  // account matters is decided by isToBank in the checks, the body and the rendering.
  const bank = useBank(requester.user_id);
  const files = useFiles();
  const { title, date, group, subType, advances, payment, purpose } = values;
  // Only this sub type shows the list of advances and demands at least one of them. For the others
  // the check stays false, so a field that is not on the screen cannot hold up the form.
  const isSettlement = subType?.value === 'reimbursement';
  // True marks a field as missing. The two bank checks are keyed by message id because each bank
  // row looks up its error under its own id. Of a detail line only the content and the amount are
  // demanded, so price and note may stay empty.
  const { errors, check } = useChecks<string>({
    title: !title,
    subType: !subType,
    advances: isSettlement && !advances.length,
    payment: !payment,
    [Common.bank_account.id]: isToBank(payment) && !bank.account.account_number,
    [Requests.account_name.id]: isToBank(payment) && !bank.account.account_name,
    purpose: !purpose,
    ...findMissing(items.lines, ['content', 'amount']),
  });

  // Advances are spread into numbered fields: the ids 7 and 9 become advance_ids[0] = 7 and
  // advance_ids[1] = 9. They are added whatever the sub type is, which is why choosing
  // company-advance below empties them. When the payment does not go to a bank, the spread of
  // false adds nothing and the account stays out of the body.
  const toBody = (): FormOf<'advance-reimbursement'> =>
    toForm(
      [
        ...toLineParts('detail_items', items.lines, ['content', 'amount', 'price', 'note']),
        ...toParts({
          date,
          title,
          status: 0,
          type: TYPE,
          payment_type_id: payment?.id,
          ...(isToBank(payment) && bank.account),
          sub_request_type: subType?.value ?? '',
          sub_request_type_id: subType?.id ?? '',
          ...Object.fromEntries(advances.map(({ id }, at) => [`advance_ids[${at}]`, id])),
          purpose,
          user_id: requester.user_id,
          advance_group_id: group?.id,
        }),
      ],
      files,
    );

  // The names in listed are those of the body, not of the form's state: the lines are called
  // detail_items there. The chosen group also narrows the advances on offer, with an empty id as
  // long as none is chosen.
  return (
    <RequestForm
      {...opened}
      title={TypeNames.advance_reimbursement}
      requester={requester}
      check={check}
      toBody={toBody}
      listed={{ title: true, date: true, purpose: true, detail_items: true }}
    >
      <FormInput required {...text('title', Common.title)} error={errors.title} />
      <FormDatePicker {...day('date', Common.date)} />
      <FormChoice<Unit>
        label={formatMessage(Requests.group)}
        list={{ api: 'shop-element/list', params: { type: 'advance_group_type' } }}
        selected={group}
        onSelect={chosen => change({ group: chosen })}
      />
      <SubTypeChoice
        parent={TYPE}
        label={Lists.request_type}
        selected={subType}
        error={errors.subType}
        onSelect={chosen =>
          change({ subType: chosen, ...(chosen.value === 'company-advance' && { advances: [] }) })
        }
      />
      {isSettlement && (
        <FormChoices<OpenAdvance>
          required
          label={formatMessage(Messages.advance_list)}
          placeholder={formatMessage(Messages.select_advance_list)}
          list={{
            api: 'request/list-advance',
            params: { user_id: requester.user_id, advance_group_id: group?.id ?? '' },
            onlyListed: true,
          }}
          selected={advances}
          error={errors.advances}
          onSelect={chosen => change({ advances: chosen })}
        />
      )}
      <PaymentChoice
        required
        selected={payment}
        error={errors.payment}
        onSelect={chosen => change({ payment: chosen })}
      />
      {isToBank(payment) &&
        bank.rows.map(({ id, ...row }) => <FormInput key={id} {...row} error={errors[id]} />)}
      <FormInput required {...text('purpose', Requests.payment_purpose)} error={errors.purpose} />
      <DetailItems items={items} errors={errors} />
      <DocumentPicker label={formatMessage(Common.documents)} files={files} />
    </RequestForm>
  );
}
