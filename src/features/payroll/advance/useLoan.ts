import { useRef } from 'react';
import { Messages as Auth } from '@/messages/auth';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/salaryAdvance';
import { returnAndReload } from '@/services/navigation';
import { NotSent } from '@/services/notices/failures';
import { behindSpinner, showSystemAlert } from '@/services/notices/overlays';
import { eventTrack } from '@/services/reporting/analytics';
import { getRequest, postRequest, readPage } from '@/services/rest/restClient';
import { isUnclear } from '@/services/rest/restError';
import type { Id } from '@/state';
import { useIntl } from '@/ui/intl';
import { useSubmit } from '@/ui/useSubmit';
import type { SalaryLoan } from '../props';

/** Suppliers check a loan before the service answers. */
const TIMEOUT_MS = 60_000;

const readIds = async () => {
  const { data } = await getRequest<unknown>('salary-loan/loan-list', undefined, { quiet: true });
  return readPage<SalaryLoan>(data).items.map(({ id }) => id);
};

/** Takes out one loan, and leads back to the home screen of salary advances, however the good news is closed. */
export function useLoan(home: string, onMade?: () => void) {
  const { formatMessage } = useIntl();
  const { submit } = useSubmit();
  /** People take the same amount month after month, so only a new id tells that a loan was made. */
  const earlier = useRef<readonly Id[]>([]);
  const isMade = async () => (await readIds()).some(id => !earlier.current.includes(id));

  async function make(body: object) {
    earlier.current = await readIds();
    const loan = postRequest<unknown>('salary-loan/make-loan', body, { timeoutMs: TIMEOUT_MS, quiet: true });
    const isAccepted = await loan.then(
      ({ data }) => Boolean(data),
      async error => {
        if (isUnclear(error) && (await isMade().catch(() => false))) return true;
        throw error;
      },
    );
    if (!isAccepted) throw new NotSent(formatMessage(Auth.please_try_again));
  }
  function onSent() {
    showSystemAlert({
      title: formatMessage(Common.announcement),
      content: formatMessage(Messages.salary_loan_made),
      okButtonText: formatMessage(Common.ok),
      onPressOkButton: () => returnAndReload(home),
    });
    eventTrack('SEND_SALARY_ADVANCE');
    onMade?.();
  }
  return (body: object) =>
    submit(() => behindSpinner(make(body)), {
      onSent,
      creation: { look: isMade, finish: async () => {} },
    });
}
