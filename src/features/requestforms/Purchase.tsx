import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/requestForms';
import { TypeNames } from '@/messages/requests';
import type { PropsOf } from '@/services/navigation';
import type { ElementItem } from '@/state';
import type { FormOf } from '@/subjects/requests/fields';
import { getToday } from '@/ui/calendar/period';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { useFiles } from '@/ui/files/useFiles';
import { FormAmount } from '@/ui/form/FormAmount';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { Columns, LineBlock } from '@/ui/form/LineBlock';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { toForm, toLineParts, toParts } from './form';
import { PaymentChoice } from './PaymentChoice';
import { RequestForm } from './RequestForm';
import { findMissing, useLines } from './useLines';
import { useRequester } from './useRequester';
import { useRequestValues } from './useRequestValues';

interface Values {
  readonly date: string;
  readonly payment?: ElementItem;
  readonly note: string;
}

/** Asks for things to be bought. */
export default function Purchase(opened: PropsOf<'CREATE_PURCHASE_REQUEST'>) {
  const { formatMessage } = useIntl();
  const { values, change, text, day } = useRequestValues<Values>(() => ({ date: getToday(), note: '' }));
  const products = useLines(() => ({ name: '', amount: '', price: '' }));
  const requester = useRequester();
  const files = useFiles();
  const { errors, check } = useChecks(findMissing(products.lines, ['name', 'amount']));

  const toBody = (): FormOf<'purchase'> =>
    toForm(
      [
        ...toLineParts('products', products.lines, ['name', 'amount', 'price']),
        ...toParts({
          date: values.date,
          status: 0,
          note: values.note,
          type: 'purchase',
          payment_type_id: values.payment?.id,
          user_id: requester.user_id,
        }),
      ],
      files,
    );

  return (
    <RequestForm
      {...opened}
      title={TypeNames.purchase}
      requester={requester}
      check={check}
      toBody={toBody}
      listed={{ date: true, note: true, products: true }}
    >
      <FormDatePicker {...day('date', Common.date)} />
      <PaymentChoice selected={values.payment} onSelect={payment => change({ payment })} />
      <FormTextArea {...text('note', Lists.note)} />
      <LineBlock
        lines={products}
        renderLine={({ key, name, amount, price }, isAdded) => (
          <>
            <FormInput
              required
              autoFocus={isAdded}
              label={formatMessage(Messages.product_name)}
              value={name}
              error={errors[`name ${key}`]}
              onChangeText={typed => products.change(key, { name: typed })}
            />
            <Columns>
              <FormAmount
                required
                label={formatMessage(Common.number)}
                value={amount}
                error={errors[`amount ${key}`]}
                onChangeText={typed => products.change(key, { amount: typed })}
                style={{ flex: 1 }}
              />
              <FormAmount
                required
                unit="₫"
                label={formatMessage(Messages.product_price)}
                value={price}
                onChangeText={typed => products.change(key, { price: typed })}
                style={{ flex: 2 }}
              />
            </Columns>
          </>
        )}
      />
      <DocumentPicker label={formatMessage(Common.documents)} files={files} />
    </RequestForm>
  );
}
