import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Messages as Auth } from '@/messages/auth';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/salaryAdvance';
import { useSubmit } from '@/records/useSubmit';
import { gotoRoute } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { announce } from '@/services/notices/announce';
import { askWhether } from '@/services/notices/ask';
import { behindSpinner } from '@/services/notices/overlays';
import { getRequest } from '@/services/rest/restClient';
import { writeMoney } from '@/services/words/numbers';
import { isSet } from '@/state/rows';
import { useIntl } from '@/ui/intl';
import type { SalaryFeeQuote } from '../endpoints';
import type { SalaryAdvanceRequestProps, SalaryLoanSupplier } from '../props';
import { acceptTerms } from './acceptTerms';
import { findProblem } from './findProblem';
import { askForTerms } from './Terms';
import { useLoan } from './useLoan';
import { pathOf } from './useSuppliers';

const SUM = /^\d+(\.\d+)?$/;

/**
 * From the amount to the loan: the fee, the terms of the supplier, and the identity data if the supplier needs them.
 * All of it is one step, so nothing can be started twice.
 */
export function useApplication({ home, ...opened }: SalaryAdvanceRequestProps) {
  const { formatMessage } = useIntl();
  /** What the service knows. */
  const [agreement, setAgreement] = useState(opened.agreement);
  const [accepted, setAccepted] = useState<readonly string[]>([]);
  const { submit } = useSubmit();
  const { latest, makeLoan } = useLoan(home);

  const confirmFee = ({ currency_unit = '' }: SalaryLoanSupplier, amount: string, quote: SalaryFeeQuote) =>
    askWhether({
      title: formatMessage(Messages.confirm_advance_salary),
      modalType: 'success',
      content: formatMessage(Messages.do_you_want_advance, {
        money: writeMoney(amount, currency_unit),
        fee: writeMoney(quote.fee, currency_unit) + (quote.fee_rate ? ` (${quote.fee_rate})` : ''),
      }),
      leftButtonText: formatMessage(Common.agree),
      rightButtonText: formatMessage(Common.skip),
    });

  /** Whether the service knows that the user has accepted the supplier's terms. Undefined if that isn't so. */
  async function settleTerms(supplier: SalaryLoanSupplier) {
    const { key, name } = supplier;
    if (Number(agreement[key])) return true;
    const title = supplier.supplier_terms_and_condition_title;
    const isAccepted =
      isSet(supplier.is_agree) ||
      accepted.includes(key) ||
      (await askForTerms({
        title: title || formatMessage(Messages.terms_of_agreement_of, { name }),
        content: supplier.supplier_terms_and_condition_content,
        confirmText: formatMessage(Messages.i_agree_with_terms_of_advance_2, { supplier_name: name }),
      }));
    if (!isAccepted) return;
    setAccepted([...accepted, key]);
    // The loan has to wait for this: the service refuses one whose terms it doesn't know as accepted.
    const isKnown = await behindSpinner(acceptTerms(key));
    if (isKnown) setAgreement({ ...agreement, [key]: 1 });
    return isKnown;
  }

  async function proceed(supplier: SalaryLoanSupplier, amount: string, quote?: SalaryFeeQuote) {
    // Nobody can agree to a fee that isn't told.
    if (!quote || !SUM.test(`${quote.fee}`)) return announce(formatMessage(Auth.please_try_again));
    if (!(await confirmFee(supplier, amount, quote))) return;
    const areTermsKnown = await settleTerms(supplier);
    if (areTermsKnown === undefined) return;
    const { driver, key: supplier_key, name: supplier_name, is_kyc } = supplier;
    if (isSet(is_kyc)) return makeLoan({ driver, supplier_key, amount, supplier_name });
    gotoRoute('KYC_FORM_INPUT', { supplier, amount, home, hasUntoldTerms: !areTermsKnown });
  }

  function apply(supplier: SalaryLoanSupplier | undefined, amount: string) {
    Keyboard.dismiss();
    const problem = findProblem(supplier, amount);
    if (problem || !supplier) return showBriefMessage(problem ?? '');
    const ask = () => getRequest(pathOf(supplier.driver ?? '', 'getFee'), { amount }, { quiet: true });
    return submit(() => behindSpinner(ask()), {
      onSent: ({ data }) => proceed(supplier, amount, data),
      isRepeatable: true,
    });
  }
  return { latest, apply };
}
