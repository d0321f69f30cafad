import type { EmployeeRequest } from '@/state';
import { rowsOf } from '@/subjects/requests/cardRows';

/** What people decide about: all that the card of a request shows, and how far its approval has come. */
export const toSeen = (request: EmployeeRequest) =>
  JSON.stringify([
    rowsOf(request),
    request.confirm_user_obj?.id,
    request.approval_process_history?.current_step,
  ]);
