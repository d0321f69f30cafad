import { notify } from '../company/notifications';
import type { MemberCall } from '../route';

interface Subject {
  readonly id: number;
  readonly type: string;
  readonly status: number;
}

/** Tells people what somebody has done with a request. They open it with no more than this. */
export function notifyAbout(
  { company, member }: MemberCall,
  { id, type, status }: Subject,
  user_ids: readonly number[],
  title: string,
) {
  notify(company, member, user_ids, {
    source: 'request',
    title,
    data: { activity: 'REQUEST_DETAIL', data: { id, type, status } },
  });
}
