import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as Auth } from '@/messages/auth';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/salaryAdvance';
import { inTurn } from '@/platform/app/inTurn';
import { returnAndReload } from '@/services/navigation';
import { NotSent } from '@/services/notices/failures';
import { behindSpinner, showSystemAlert } from '@/services/notices/overlays';
import { eventTrack } from '@/services/reporting/analytics';
import type { BodyOf } from '@/services/rest/endpoints';
import { postRequest } from '@/services/rest/restClient';
import { isUnclear } from '@/services/rest/restError';
import { type Id, selectors } from '@/state';
import type { EarlierTry } from '@/ui/earlierTry';
import { useIntl } from '@/ui/intl';
import { useSubmit } from '@/ui/useSubmit';
import { createRowWatch } from '../rowWatch';

type LoanBody = BodyOf<'POST', 'salary-loan/make-loan'>;

/** Suppliers check a loan before the service answers. */
const TIMEOUT_MS = 60_000;

/** By membership. People may leave a form whose loan they don't know of, and fill it in again. */
const earlierTries = new Map<Id | undefined, EarlierTry>();

function memoryOf(user_id?: Id) {
  const memory = earlierTries.get(user_id) ?? {};
  earlierTries.set(user_id, memory);
  return memory;
}

/** Takes out one loan, and leads back to the home screen of salary advances, however the good news is closed. */
export function useLoan(home: string) {
  const { formatMessage } = useIntl();
  const { submit } = useSubmit();
  const user_id = useSelector(selectors.getUserOrganization)?.user_id;
  const [loans] = useState(() => createRowWatch('salary-loan/loan-list'));
  useEffect(() => {
    loans.note().catch(() => {});
  }, [loans]);

  async function make(body: LoanBody) {
    const wasAsked = Boolean(memoryOf(user_id).current);
    // The same form may have been sent from another tab or phone.
    if ((await loans.note()) && !wasAsked) throw new NotSent(formatMessage(Messages.other_loan_made));
    const call = postRequest('salary-loan/make-loan', body, { timeoutMs: TIMEOUT_MS, quiet: true });
    const failure = await call.then(
      ({ data }) => (data ? undefined : new NotSent(formatMessage(Auth.please_try_again))),
      error => error,
    );
    if (!failure) return;
    const isEmpty = failure instanceof NotSent;
    if ((isEmpty || isUnclear(failure)) && (await loans.hasNew().catch(() => false))) return;
    if (isEmpty) memoryOf(user_id).current = { look: loans.hasNew };
    throw failure;
  }
  function onSent() {
    showSystemAlert({
      title: formatMessage(Common.announcement),
      content: formatMessage(Messages.salary_loan_made),
      okButtonText: formatMessage(Common.ok),
      onPressOkButton: () => returnAndReload(home),
    });
    eventTrack('SEND_SALARY_ADVANCE');
  }
  return (body: LoanBody) =>
    submit(() => behindSpinner(inTurn('salary loan', () => make(body))), {
      onSent,
      creation: { look: loans.hasNew, finish: async () => {}, memory: memoryOf(user_id) },
    });
}
