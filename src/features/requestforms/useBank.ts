import { useState } from 'react';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages as Requests } from '@/messages/requests';
import { useRecord } from '@/records/useRecord';
import type { EmployeeDetail, Id } from '@/state';
import { useIntl } from '@/ui/intl';

type Field = keyof NonNullable<EmployeeDetail['bank']>;
type Bank = Readonly<Partial<Record<Field, string>>>;

/** The account of the person for whom money is asked. What was typed stays, but not for somebody else. */
export function useBank(user_id?: Id) {
  const { formatMessage } = useIntl();
  const known = useRecord('employee/detail', { user_id });
  const [typed, setTyped] = useState<Bank & { readonly of?: Id }>({});
  const own = typed.of === user_id ? typed : {};
  const read = (field: Field) => own[field] ?? known.data?.bank?.[field] ?? '';
  const row = (field: Field, label: MessageEntry) => ({
    id: label.id,
    label: formatMessage(label),
    value: read(field),
    onChangeText: (text: string) => setTyped({ ...own, [field]: text, of: user_id }),
  });
  return {
    account: {
      bank_name: read('bank_name'),
      account_number: read('bank_account'),
      account_name: read('bank_account_name'),
    },
    rows: [
      row('bank_name', Common.bank_name),
      row('bank_account', Common.bank_account),
      row('bank_account_name', Requests.account_name),
    ],
  };
}
