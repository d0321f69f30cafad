import { useRef } from 'react';
import { useSelector } from 'react-redux';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requestDetail';
import { isUnsaved } from '@/platform/navigation';
import { tellRemoved } from '@/records/stored';
import type { Pages } from '@/records/usePages';
import { useRemoval } from '@/records/useRemoval';
import { useSubmit } from '@/records/useSubmit';
import { sendStep } from '@/services/getStarted';
import { back, gotoRoute } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { askReason } from '@/services/notices/ask';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { type EmployeeRequest, selectors } from '@/state';
import type { Comment } from '@/subjects/comments/comment';
import { useIntl } from '@/ui/intl';
import { tellDecided } from '../tellDecided';
import { roadOf } from './roads';
import { useSingleDecision } from './useSingleDecision';

/** Whether others may have to approve it too: the next level, or somebody else of this one. */
function needsOthers({ approval_process, approval_process_history }: EmployeeRequest) {
  const open = approval_process?.process?.slice(approval_process_history?.current_step ?? 0) ?? [];
  return open.flatMap(({ approvers }) => approvers ?? []).length > 1;
}

/** Approves, denies or withdraws a request. Its page closes then, but not over a half-written comment. */
export function useDecision(componentId: string, activities: Pages<Comment>, reload: () => void) {
  const { formatMessage } = useIntl();
  const privileges = useSelector(selectors.getPrivilege);
  const { submit } = useSubmit();
  const { remove } = useRemoval(componentId);
  const sendOnce = useSingleDecision(activities);
  /** By decision. They stay until it has arrived. */
  const reasons = useRef<{ 1?: string; '-1'?: string }>({});

  async function askWhy(status: 1 | -1, title: MessageEntry, confirm: MessageEntry) {
    const reason = await askReason({ title, confirm, written: reasons.current[status] });
    if (reason !== undefined) reasons.current[status] = reason;
    return reason;
  }

  function finish(request: EmployeeRequest, status: 1 | -1, notice: MessageEntry) {
    reasons.current = {};
    showBriefMessage(formatMessage(notice));
    tellDecided(status, status === 1 && needsOthers(request) ? undefined : { ...request, status });
  }

  function close(isStep = false) {
    if (isUnsaved(componentId)) reload();
    else if (isStep) gotoRoute('Home', privileges ?? {});
    else back(componentId);
  }

  async function approve(request: EmployeeRequest) {
    const confirm_reason = await askWhy(1, Messages.confirm_approve_request, Common.approve);
    if (confirm_reason === undefined) return;
    const { decide, toDecision } = roadOf(request);
    const send = (mark: object) =>
      sendOnce(request, 1, () => postRequest(decide, { ...toDecision(request, 1), confirm_reason, ...mark }));
    await submit(() => behindSpinner(sendStep('BROWSE_JOB_REQUEST', send)), {
      onSent({ reply: decided, isStep }) {
        finish(decided, 1, Messages.request_approved);
        close(isStep);
      },
    });
  }

  async function deny(request: EmployeeRequest) {
    const confirm_reason = await askWhy(-1, Messages.confirm_deny_request, Common.deny);
    if (confirm_reason === undefined) return;
    const { decide, toDecision } = roadOf(request);
    const send = () => postRequest(decide, { ...toDecision(request, -1), confirm_reason });
    await submit(() => behindSpinner(sendOnce(request, -1, send)), {
      onSent(decided) {
        finish(decided, -1, Messages.request_denied);
        close();
      },
    });
  }

  function withdraw(request: EmployeeRequest) {
    const { withdraw: path, toWithdrawal } = roadOf(request);
    return remove({
      question: formatMessage(Messages.confirm_cancel_request),
      path,
      body: toWithdrawal(request),
      notice: Messages.request_deleted,
      onRemoved: () => tellRemoved('request', request.id),
    });
  }

  return { approve, deny, withdraw };
}
