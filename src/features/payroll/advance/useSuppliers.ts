import { useState } from 'react';
import { Messages as Auth } from '@/messages/auth';
import { useRefresh } from '@/records/refresh';
import { useRecord } from '@/records/useRecord';
import { useSubmit } from '@/records/useSubmit';
import { announce } from '@/services/notices/announce';
import { behindSpinner } from '@/services/notices/overlays';
import { notify } from '@/services/reporting/crashReporter';
import { getRequest } from '@/services/rest/restClient';
import { useIntl } from '@/ui/intl';
import type { SalaryLoanSupplier } from '../props';

/** The service reaches each supplier through a path of its own. */
export const pathOf = <Call extends 'getFundInfo' | 'getFee'>(driver: string, call: Call) =>
  `integration/${encodeURIComponent(driver)}/${call}` as const;

/** Who lends money. What a supplier offers is only asked for once it is chosen. */
export function useSuppliers() {
  const { formatMessage } = useIntl();
  const load = useRecord('salary-loan/supplier-list');
  const [offers, setOffers] = useState<Readonly<Record<string, Partial<SalaryLoanSupplier>>>>({});
  const [chosenKey, setChosenKey] = useState<string>();
  const { submit } = useSubmit();
  const suppliers = load.data?.map(supplier => ({ ...supplier, ...offers[supplier.key] }));

  async function loadOffer({ key, driver = '' }: SalaryLoanSupplier) {
    const { data } = await getRequest(pathOf(driver, 'getFundInfo'), { supplier_key: key }, { quiet: true });
    if (data) setOffers(held => ({ ...held, [key]: { ...data, key } }));
    return data;
  }
  useRefresh(() => {
    for (const supplier of suppliers ?? []) if (offers[supplier.key]) loadOffer(supplier).catch(notify);
  });

  function choose(supplier: SalaryLoanSupplier) {
    const { key, driver } = supplier;
    if (!driver) return;
    if (offers[key]) return setChosenKey(key);
    return submit(() => behindSpinner(loadOffer(supplier)), {
      onSent(offer) {
        if (!offer) return announce(formatMessage(Auth.please_try_again));
        setChosenKey(key);
      },
      isRepeatable: true,
    });
  }
  return { load, suppliers, chosen: suppliers?.find(({ key }) => key === chosenKey), choose };
}
