import { notify } from '../company/notifications';
import type { MemberCall } from '../route';

interface Subject {
  readonly id: number;
  readonly type: string;
}

/** Tells people what somebody has done with a request. They open it with no more than its id and type. */
export function notifyAbout(
  { company, member }: MemberCall,
  { id, type }: Subject,
  user_ids: readonly number[],
  title: string,
) {
  notify(company, member, user_ids, {
    source: 'request',
    title,
    data: { activity: 'REQUEST_DETAIL', data: { id, type } },
  });
}
