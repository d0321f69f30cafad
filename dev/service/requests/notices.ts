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
  const { notifications, members } = company;
  for (const user_id of user_ids)
    notifications.unshift({
      id: 1 + Math.max(0, ...notifications.map(known => known.id)),
      member_id: members.find(one => one.user_id === user_id)?.id ?? 0,
      is_read: 0,
      source: 'request',
      title,
      created_at: new Date().toISOString(),
      created_user_obj: { name: member.name },
      data: { activity: 'REQUEST_DETAIL', data: { id, type } },
    });
}
