import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/salaryAdvance';
import { inTurn } from '@/platform/app/inTurn';
import { Form } from '@/platform/files/form';
import { createOnce } from '@/records/createOnce';
import { readLatest } from '@/records/newRows';
import { tellCreated } from '@/records/stored';
import { useLoad } from '@/records/useLoad';
import { useSubmit } from '@/records/useSubmit';
import { gotoRoute } from '@/services/navigation';
import { behindSpinner, showSystemAlert } from '@/services/notices/overlays';
import { eventTrack } from '@/services/reporting/analytics';
import type { BodyOf } from '@/services/rest/endpoints';
import { numberWithCommas } from '@/services/words/numbers';
import { useIntl } from '@/ui/intl';
import type { SalaryLoan } from '../props';
import { acceptTerms } from './acceptTerms';

type LoanBody = BodyOf<'POST', 'salary-loan/make-loan'>;

const LOANS = {
  path: 'salary-loan/loan-list',
  isMoney: true,
  nameOf: ({ name, amount }: SalaryLoan) => `${name} ${numberWithCommas(amount)}`,
} as const;

const options = { quiet: true, needsRecord: true };

/**
 * Takes out one loan, and leads back to the home screen of salary advances, however the good news is closed. Terms that
 * the service hasn't learned of are told first: without them it would refuse all that was filled in.
 */
export function useLoan(home: string, untoldTerms?: string) {
  const { formatMessage } = useIntl();
  const { submit } = useSubmit();
  /** The last one that was there when the form was opened. */
  const latest = useLoad(() => readLatest(LOANS), '', { isFixed: true });

  async function make(body: LoanBody) {
    if (untoldTerms) await acceptTerms(untoldTerms);
    const wanted = Number(body instanceof Form ? body.get('amount') : body.amount);
    const isSent = ({ amount }: SalaryLoan) => Number(amount) === wanted;
    // The same form may have been sent from another tab or phone.
    const isAlike = ({ id }: SalaryLoan) => Number(id) > Number(latest.data);
    return createOnce('salary-loan/make-loan', body, { ...LOANS, isSent, isAlike }, options);
  }
  function onSent() {
    tellCreated('loan');
    showSystemAlert({
      title: formatMessage(Common.announcement),
      content: formatMessage(Messages.salary_loan_made),
      okButtonText: formatMessage(Common.ok),
      onPressOkButton: () => gotoRoute('POP_TO', { componentId: home }),
    });
    eventTrack('SEND_SALARY_ADVANCE');
  }
  const makeLoan = (body: LoanBody) =>
    submit(() => behindSpinner(inTurn('salary loan', () => make(body))), { onSent });
  return { latest, makeLoan };
}
