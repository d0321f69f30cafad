import { Messages as Common } from '@/messages/common';
import { Messages as Detail } from '@/messages/requestDetail';
import { Messages } from '@/messages/requestList';
import type { Pages } from '@/records/usePages';
import { useSubmit } from '@/records/useSubmit';
import { showBriefMessage } from '@/services/notices';
import { askWhether } from '@/services/notices/ask';
import { behindSpinner, showSystemAlert } from '@/services/notices/overlays';
import type { ApiResponse } from '@/services/rest/restClient';
import { findTexts } from '@/services/rest/restReply';
import type { EmployeeRequest } from '@/state';
import { nameType } from '@/subjects/requests/values';
import { useIntl } from '@/ui/intl';
import type { Refused } from '../endpoints';
import { tellDecided } from '../tellDecided';
import { type Decided, sendDecisions } from './sendDecisions';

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

const standings = {
  '1': Common.approved,
  '-1': Common.denied,
  next: Messages.approved_before,
  changed: Messages.changed_and_waiting,
  gone: Messages.withdrawn,
} as const;

/** Approves (1) or denies (-1) several requests at once. The service may refuse some of them. */
export function useBulkDecision({ again }: Pages<EmployeeRequest>, onDecided: () => void) {
  const { formatMessage } = useIntl();
  const { submit } = useSubmit();

  const listRefused = (refused: readonly Refused[]) =>
    [
      formatMessage(Messages.request_error_list),
      ...refused.flatMap(({ error_code, message }) => (error_code ? findTexts(message) : [])),
    ].join('\n');
  function listDecided(decided: readonly Decided[]) {
    const groups = Object.entries(standings).flatMap(([standing, label]) => {
      const names = decided
        .filter(({ verdict }) => String(verdict) === standing)
        .map(({ request }) => [request.user_obj?.name, nameType(request)].filter(Boolean).join(', '));
      return names.length ? [`${formatMessage(label)}:`, ...names].join('\n') : [];
    });
    return [formatMessage(Messages.not_as_seen), ...groups].join('\n\n');
  }

  return async function decide(requests: readonly EmployeeRequest[], status: 1 | -1) {
    const { question, confirm, notice } = verdicts[status];
    const total = requests.length;
    const isSure = await askWhether({
      title: formatMessage(Messages.you_selected_n_requests, { total }),
      content: formatMessage(question, { total }),
      leftButtonText: formatMessage(confirm),
      rightButtonText: formatMessage(Common.cancel),
    });
    if (!isSure) return;
    await submit(() => behindSpinner(sendDecisions(requests, status, again)), {
      onSent({ decided, replies }) {
        const answers: readonly Partial<Reply>[] = replies;
        const refused = answers.flatMap(({ data }) => data ?? []);
        const others = decided.filter(({ verdict }) => verdict !== status);
        const told = [
          answers.some(({ failed }) => failed) && listRefused(refused),
          others.length > 0 && listDecided(others),
        ].filter(Boolean);
        if (told.length)
          showSystemAlert({
            title: formatMessage(Common.announcement),
            content: told.join('\n\n'),
            okButtonText: formatMessage(Common.ok),
          });
        else if (answers.some(({ success }) => success) || decided.length)
          showBriefMessage(formatMessage(notice));
        tellDecided(status);
        onDecided();
      },
    });
  };
}
