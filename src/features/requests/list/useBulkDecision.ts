import { Messages as Common } from '@/messages/common';
import { Messages as Detail } from '@/messages/requestDetail';
import { Messages } from '@/messages/requestList';
import { tellStored } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import { showBriefMessage } from '@/services/notices';
import { askWhether } from '@/services/notices/ask';
import { behindSpinner, showSystemAlert } from '@/services/notices/overlays';
import { type ApiResponse, postRequest } from '@/services/rest/restClient';
import { findTexts } from '@/services/rest/restReply';
import type { EmployeeRequest } from '@/state';
import { isSet } from '@/state/rows';
import { useIntl } from '@/ui/intl';
import type { Refused } from '../endpoints';

interface Reply extends ApiResponse<readonly Refused[] | undefined> {
  /** Whether any request has been decided, and whether any has not. */
  readonly success?: boolean | number;
  readonly failed?: boolean | number;
}

const verdicts = {
  '1': {
    question: Messages.confirm_approve_request,
    confirm: Common.approve,
    notice: Detail.request_approved,
  },
  '-1': { question: Messages.confirm_deny_request, confirm: Common.deny, notice: Detail.request_denied },
} as const;

/** Approves (1) or denies (-1) several requests at once. The service may refuse some of them. */
export function useBulkDecision(onDecided: () => void) {
  const { formatMessage } = useIntl();
  const { submit } = useSubmit();

  function tellRefused(refused: readonly Refused[]) {
    const reasons = refused.flatMap(({ error_code, message }) => (error_code ? findTexts(message) : []));
    showSystemAlert({
      title: formatMessage(Common.announcement),
      content: [formatMessage(Messages.request_error_list), ...reasons].join('\n'),
      okButtonText: formatMessage(Common.ok),
    });
  }

  return async function decide(requests: readonly EmployeeRequest[], status: 1 | -1) {
    const { question, confirm, notice } = verdicts[status];
    const isSure = await askWhether({
      title: formatMessage(Messages.you_selected_n_requests, { total: requests.length }),
      content: formatMessage(question),
      leftButtonText: formatMessage(confirm),
      rightButtonText: formatMessage(Common.cancel),
    });
    if (!isSure) return;
    const items = requests.map(({ id, type, is_custom_request }) => ({
      id,
      type,
      is_custom_request: isSet(is_custom_request) ? 1 : null,
    }));
    const send = async (): Promise<Reply> => postRequest('request/confirm-request-v2', { items, status });
    await submit(() => behindSpinner(send()), {
      onSent({ success, failed, data }) {
        if (failed) tellRefused(data ?? []);
        else if (success) showBriefMessage(formatMessage(notice));
        tellStored('request');
        onDecided();
      },
    });
  };
}
