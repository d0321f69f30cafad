import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requestForms';
import { Messages as Requests, TypeNames } from '@/messages/requests';
import type { PropsOf } from '@/services/navigation';
import type { ElementItem } from '@/state';
import type { FormOf } from '@/subjects/requests/fields';
import { getToday } from '@/ui/calendar/period';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { useFiles } from '@/ui/files/useFiles';
import { FormAmount } from '@/ui/form/FormAmount';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { FormReason } from '@/ui/form/FormReason';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { toForm, toParts } from './form';
import { PaymentChoice } from './PaymentChoice';
import { RequestForm } from './RequestForm';
import { useBank } from './useBank';
import { useRequester } from './useRequester';
import { useRequestValues } from './useRequestValues';

interface Values {
  readonly total_amount: string;
  readonly payment?: ElementItem;
  readonly date: string;
  readonly purpose: string;
  readonly reason: string;
}

/** Asks the company to pay one amount. */
export default function Payment(opened: PropsOf<'CREATE_PAYMENT_REQUEST'>) {
  const { formatMessage } = useIntl();
  const { values, change, text, day } = useRequestValues<Values>(() => ({
    total_amount: '',
    date: getToday(),
    purpose: '',
    reason: '',
  }));
  const requester = useRequester();
  const bank = useBank(requester.user_id);
  const { account_name, bank_name, account_number } = bank.account;
  const files = useFiles();
  const reason = values.reason.trim();
  const { errors, check } = useChecks({ reason: !reason });

  const toBody = (): FormOf<'payment'> =>
    toForm(
      toParts({
        type: 'payment',
        title: '',
        date: values.date,
        total_amount: values.total_amount,
        status: 0,
        payment_type_id: values.payment?.id ?? '',
        purpose: values.purpose,
        reason,
        account_name,
        bank_name,
        bank_account: account_number,
        user_id: requester.user_id,
      }),
      files,
    );

  return (
    <RequestForm
      {...opened}
      title={TypeNames.payment}
      requester={requester}
      check={check}
      refusal={Common.pls_fill_all_required_field}
      toBody={toBody}
      listed={{ date: true, total_amount: true, purpose: true, reason: true }}
    >
      <FormAmount required unit="₫" {...text('total_amount', Requests.total_amount)} />
      <PaymentChoice required selected={values.payment} onSelect={payment => change({ payment })} />
      <FormDatePicker {...day('date', Messages.payment_date)} />
      <FormInput {...text('purpose', Requests.payment_purpose)} />
      {bank.rows.map(({ id, ...row }) => (
        <FormInput key={id} {...row} />
      ))}
      <FormReason {...text('reason', Common.reason)} error={errors.reason} />
      <DocumentPicker label={formatMessage(Common.documents)} files={files} />
    </RequestForm>
  );
}
