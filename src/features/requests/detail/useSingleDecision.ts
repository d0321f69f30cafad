import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { getRequest } from '@/services/rest/restClient';
import { isUnclear } from '@/services/rest/restError';
import { type EmployeeRequest, selectors } from '@/state';

/**
 * Sends a decision and, if the answer is lost, looks whether it has arrived. As long as that isn't known, it looks
 * before the next try too: the service would refuse a second one as if somebody else had been faster.
 */
export function useSingleDecision() {
  const user_id = useSelector(selectors.getUserOrganization)?.user_id ?? '';
  const isUnsure = useRef(false);

  /** At the level that was open when it was sent: the same person may decide at others too. */
  async function hasArrived({ id, approval_process_history }: EmployeeRequest, status: number) {
    const { data } = await getRequest('request/detail', { id }, { quiet: true });
    const level = approval_process_history?.current_step ?? 0;
    const decision = data?.approval_process_history?.confirm_info_by_steps?.[level]?.[user_id];
    return Number(decision?.status) === status;
  }

  return async function sendOnce(request: EmployeeRequest, status: 1 | -1, send: () => Promise<unknown>) {
    if (isUnsure.current && (await hasArrived(request, status))) return;
    try {
      await send();
    } catch (error) {
      if (!isUnclear(error)) throw error;
      isUnsure.current = true;
      if (!(await hasArrived(request, status).catch(() => false))) throw error;
    }
  };
}
