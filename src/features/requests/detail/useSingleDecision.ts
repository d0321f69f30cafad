import { useRef } from 'react';
import { checkIsSeen } from '@/records/checkIsSeen';
import { readFrom } from '@/records/readFrom';
import type { Pages } from '@/records/usePages';
import { getRequest } from '@/services/rest/restClient';
import { isUnclear } from '@/services/rest/restError';
import { unlessArrived } from '@/services/rest/unlessArrived';
import { isSelf } from '@/services/session/isSelf';
import type { EmployeeRequest } from '@/state';
import { checkComments } from '@/subjects/comments/checkComments';
import type { Comment } from '@/subjects/comments/comment';
import { toSeen } from '../toSeen';
import { getUnsure } from '../unsure';

interface Sent {
  /** As it was then: the page may show the next level by now, at which the same person may decide too. */
  readonly request: EmployeeRequest;
  readonly status: 1 | -1;
}

async function hasArrived({ request, status }: Sent) {
  const { id, approval_process_history } = request;
  const { data } = await getRequest('request/detail', { id }, { quiet: true });
  const level = approval_process_history?.current_step ?? 0;
  const decisions = data?.approval_process_history?.confirm_info_by_steps?.[level] ?? {};
  return Object.entries(decisions).some(
    ([user_id, decision]) => isSelf({ id: user_id }) && Number(decision.status) === status,
  );
}

/**
 * Sends a decision and, if the answer is lost, looks whether it has arrived. As long as that isn't known, it looks
 * before the next try too, which could otherwise decide the next level. Resolves to the request that was decided.
 */
export function useSingleDecision(activities: Pages<Comment>) {
  const unsure = useRef<Sent>(undefined);
  function settle({ id }: EmployeeRequest) {
    unsure.current = undefined;
    getUnsure().delete(String(id));
  }

  return async function sendOnce(
    request: EmployeeRequest,
    status: Sent['status'],
    send: () => Promise<unknown>,
  ) {
    const earlier = unsure.current;
    if (earlier && (await hasArrived(earlier))) {
      settle(earlier.request);
      if (earlier.status === status) return earlier.request;
    }
    await Promise.all([
      checkIsSeen({
        shown: request,
        read: readFrom('request/detail', { id: request.id }),
        toValues: toSeen,
      }),
      checkComments(activities),
    ]);
    const sent = { request, status };
    try {
      await unlessArrived(send(), () => hasArrived(sent));
    } catch (error) {
      if (isUnclear(error)) {
        unsure.current = sent;
        getUnsure().add(String(request.id));
      }
      throw error;
    }
    settle(request);
    return request;
  };
}
