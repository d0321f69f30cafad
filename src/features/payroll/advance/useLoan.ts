import { Messages as Auth } from '@/messages/auth';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/salaryAdvance';
import { returnAndReload } from '@/services/navigation';
import { NotSent } from '@/services/notices/failures';
import { behindSpinner, showSystemAlert } from '@/services/notices/overlays';
import { eventTrack } from '@/services/reporting/analytics';
import { postRequest } from '@/services/rest/restClient';
import { useIntl } from '@/ui/intl';
import { useSubmit } from '@/ui/useSubmit';
import { useSingleCreation } from '../useSingleCreation';

/** Suppliers check a loan before the service answers. */
const TIMEOUT_MS = 60_000;

/** Takes out one loan, and leads back to the home screen of salary advances, however the good news is closed. */
export function useLoan(home: string, onMade?: () => void) {
  const { formatMessage } = useIntl();
  const { submit } = useSubmit();
  const create = useSingleCreation();

  async function post(body: object) {
    const { data } = await postRequest<unknown>('salary-loan/make-loan', body, {
      timeoutMs: TIMEOUT_MS,
      quiet: true,
    });
    if (!data) throw new NotSent(formatMessage(Auth.please_try_again));
  }
  return (body: object) =>
    submit(() => behindSpinner(create({ path: 'salary-loan/loan-list' }, body, () => post(body))), {
      onSent() {
        showSystemAlert({
          title: formatMessage(Common.announcement),
          content: formatMessage(Messages.salary_loan_made),
          okButtonText: formatMessage(Common.ok),
          onPressOkButton: () => returnAndReload(home),
        });
        eventTrack('SEND_SALARY_ADVANCE');
        onMade?.();
      },
    });
}
