import { Refusal } from '../reply';
import type { MemberCall, Routes } from '../route';

function check({ body, member }: MemberCall) {
  if (member.client_role !== 'MANAGER') throw new Refusal(403, 'Bạn không có quyền thực hiện thao tác này.');
  if (!body.title) throw new Refusal(400, 'Vui lòng nhập tiêu đề.');
  return body;
}

/** Nothing lists the appointments, so they are only answered. */
export const routes: Routes = {
  'POST work-schedule/create': call => ({ ...check(call), id: 1 }),
  'POST work-schedule/update': check,
  'POST work-schedule/delete': ({ body }) => body,
};
