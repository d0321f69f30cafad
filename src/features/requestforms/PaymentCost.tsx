import { Messages as Common } from '@/messages/common';
import { Messages as Requests, TypeNames } from '@/messages/requests';
import { Form } from '@/platform/files/form';
import { addFiles } from '@/services/files/fileParts';
import { createFileStore } from '@/services/files/fileStore';
import type { PropsOf } from '@/services/navigation';
import type { FormOf } from '@/subjects/requests/fields';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { FormAmount } from '@/ui/form/FormAmount';
import { FormInput } from '@/ui/form/FormInput';
import { Columns, LineBlock } from '@/ui/form/LineBlock';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { toLineParts, toParts } from './form';
import { RequestForm } from './RequestForm';
import { findMissing, useLines } from './useLines';
import { useRequester } from './useRequester';

const create = () => ({ name: '', description: '', price: '', files: createFileStore() });

/** Asks for money back. Each cost has its own documents. */
export default function PaymentCost(opened: PropsOf<'CREATE_PAYMENT_COST_REQUEST'>) {
  const { formatMessage } = useIntl();
  const costs = useLines(create);
  const requester = useRequester();
  const { errors, check } = useChecks(findMissing(costs.lines, ['name', 'price']));

  async function toBody() {
    let form: Awaited<FormOf<'payment-cost'>> = new Form([
      ...toParts({ type: 'payment-cost', status: 0 }),
      ...toLineParts(
        'costs',
        costs.lines.map(({ name, description, price }) => ({ name, description, price })),
        ['name', 'description', 'price'],
      ),
    ]);
    let first = 0;
    for (const [at, cost] of costs.lines.entries()) {
      const files = await cost.files.ready();
      form = await addFiles(form, files, { list: [`costs[${at}][images][]`, 'images_name[]'], first });
      first += files.length;
    }
    return requester.user_id ? form.with('user_id', requester.user_id) : form;
  }

  return (
    <RequestForm
      {...opened}
      title={TypeNames.payment_cost}
      requester={requester}
      check={check}
      toBody={toBody}
      listed={{ costs: true }}
    >
      <LineBlock
        lines={costs}
        renderLine={({ key, name, description, price, files }, isAdded) => (
          <>
            <Columns>
              <FormInput
                required
                autoFocus={isAdded}
                label={formatMessage(Requests.cost_type)}
                value={name}
                error={errors[`name ${key}`]}
                onChangeText={typed => costs.change(key, { name: typed })}
                style={{ flex: 2, minWidth: 120 }}
              />
              <FormAmount
                required
                unit="₫"
                label={formatMessage(Common.amount_of_money)}
                value={price}
                error={errors[`price ${key}`]}
                onChangeText={typed => costs.change(key, { price: typed })}
                style={{ flex: 3, minWidth: 150 }}
              />
            </Columns>
            <FormInput
              required
              label={formatMessage(Common.detail)}
              value={description}
              onChangeText={typed => costs.change(key, { description: typed })}
            />
            <DocumentPicker label={formatMessage(Common.documents)} files={files} />
          </>
        )}
      />
    </RequestForm>
  );
}
