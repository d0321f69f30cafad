import { useSelector } from 'react-redux';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requestDetail';
import { getShown } from '@/platform/navigation';
import { sendStep } from '@/services/getStarted';
import { back, gotoRoute } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { askReason } from '@/services/notices/ask';
import { behindSpinner } from '@/services/notices/overlays';
import { postRemoval } from '@/services/rest/postRemoval';
import { postRequest } from '@/services/rest/restClient';
import { type EmployeeRequest, selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { tellRemoved, tellStored } from '@/ui/stored';
import { useSubmit } from '@/ui/useSubmit';
import { roadOf } from './roads';
import { useSingleDecision } from './useSingleDecision';

/** Approves, denies or withdraws a request. Its page closes then, but not over a half-written comment. */
export function useDecision(componentId: string, reload: () => void) {
  const { formatMessage } = useIntl();
  const privileges = useSelector(selectors.getPrivilege);
  const { submit } = useSubmit();
  const sendOnce = useSingleDecision();

  function finish(request: EmployeeRequest, status: 1 | -1, notice: MessageEntry) {
    showBriefMessage(formatMessage(notice));
    tellStored('request', { ...request, status });
  }

  function close() {
    const wouldAsk = Boolean(getShown().layouts.get(componentId)?.options?.onBack);
    if (wouldAsk) reload();
    else back(componentId);
  }

  async function approve(request: EmployeeRequest) {
    const confirm_reason = await askReason({
      title: Messages.confirm_approve_request,
      confirm: Common.approve,
    });
    if (confirm_reason === undefined) return;
    const { decide, toDecision } = roadOf(request);
    const send = (mark: object) =>
      sendOnce(request, 1, () => postRequest(decide, { ...toDecision(request, 1), confirm_reason, ...mark }));
    await submit(() => behindSpinner(sendStep('BROWSE_JOB_REQUEST', send)), {
      onSent({ isStep }) {
        finish(request, 1, Messages.request_approved);
        if (isStep) gotoRoute('Home', privileges ?? {});
        else close();
      },
    });
  }

  async function deny(request: EmployeeRequest) {
    const confirm_reason = await askReason({ title: Messages.confirm_deny_request, confirm: Common.deny });
    if (confirm_reason === undefined) return;
    const { decide, toDecision } = roadOf(request);
    const send = () => postRequest(decide, { ...toDecision(request, -1), confirm_reason });
    await submit(() => behindSpinner(sendOnce(request, -1, send)), {
      onSent() {
        finish(request, -1, Messages.request_denied);
        close();
      },
    });
  }

  async function withdraw(request: EmployeeRequest) {
    const question = { title: Messages.confirm_cancel_request, confirm: Common.delete, isDanger: true };
    if ((await askReason(question)) === undefined) return;
    const { withdraw: path, toWithdrawal } = roadOf(request);
    await submit(() => behindSpinner(postRemoval(path, toWithdrawal(request))), {
      onSent() {
        showBriefMessage(formatMessage(Messages.request_deleted));
        tellRemoved('request', request.id);
        back(componentId);
      },
    });
  }

  return { approve, deny, withdraw };
}
