import { useState } from 'react';
import { Messages as Auth } from '@/messages/auth';
import { useRecord } from '@/records/useRecord';
import { useSubmit } from '@/records/useSubmit';
import { announce } from '@/services/notices/announce';
import { behindSpinner } from '@/services/notices/overlays';
import { getRequest } from '@/services/rest/restClient';
import { useIntl } from '@/ui/intl';
import type { SalaryLoanSupplier } from '../props';

/** The service reaches each supplier through a path of its own. */
export const pathOf = <Call extends 'getFundInfo' | 'getFee'>(driver: string, call: Call) =>
  `integration/${encodeURIComponent(driver)}/${call}` as const;

/** Who lends money. What a supplier offers now is only asked for when it is first chosen. */
export function useSuppliers() {
  const { formatMessage } = useIntl();
  const load = useRecord('salary-loan/supplier-list');
  const [offers, setOffers] = useState<Readonly<Record<string, Partial<SalaryLoanSupplier>>>>({});
  const [chosenKey, setChosenKey] = useState<string>();
  const { submit } = useSubmit();
  const suppliers = load.data?.map(supplier => ({ ...supplier, ...offers[supplier.key] }));

  function choose({ key, driver }: SalaryLoanSupplier) {
    if (!driver) return;
    if (offers[key]) return setChosenKey(key);
    const ask = () => getRequest(pathOf(driver, 'getFundInfo'), { supplier_key: key }, { quiet: true });
    return submit(() => behindSpinner(ask()), {
      onSent({ data }) {
        if (!data) return announce(formatMessage(Auth.please_try_again));
        setOffers(held => ({ ...held, [key]: { ...data, key } }));
        setChosenKey(key);
      },
      isRepeatable: true,
    });
  }
  return { load, suppliers, chosen: suppliers?.find(({ key }) => key === chosenKey), choose };
}
