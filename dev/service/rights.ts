import type { Member } from './company';
import { Refusal } from './reply';

/** What employees may not do: change the company's structure, its staff and its shifts, and let people in. */
const forLeaders = [
  /^POST (region|branch|department|position)\//,
  /^POST employee\/(create|update|delete)-employee$/,
  /^POST shift\/(create-shift-and-assign-shift|(update|delete)-shift-assignment-with-shift)$/,
  /^(GET|POST) auth\/shared-link\//,
];
const forManagers = [/^POST shop\/(update-user-and-shop-name|deactive)$/];

export function checkRight(call: string, { client_role }: Member) {
  if (client_role === 'MANAGER') return;
  const refused = client_role === 'EMPLOYEE' ? [...forLeaders, ...forManagers] : forManagers;
  if (refused.some(pattern => pattern.test(call)))
    throw new Refusal(403, 'Bạn không có quyền thực hiện thao tác này.');
}
