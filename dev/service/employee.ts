/*
 * Handles calls about one employee: the details of a colleague in the caller's own workplace, and
 * what the app sends as avatar, settings or location. Settings are written straight into the
 * member that the company holds, so later reads see them. A handler that gives up throws, either a
 * 404 or a refusal with a message for people.
 */
import { HttpError, Refusal } from './reply';
import type { Routes } from './route';

export const POSITIONS = { MANAGER: 'Quản lý', BRANCH: 'Trưởng chi nhánh', EMPLOYEE: 'Phục vụ' };

export const employeeRoutes: Routes = {
  'GET employee/detail': ({ company, member, query }) => {
    const found = company.members.find(
      ({ user_id, shop_id }) => `${user_id}` === query.user_id && shop_id === member.shop_id,
    );
    if (!found) throw new HttpError(404);
    // Takes `setting` and `client_role` out of what is shown. Both ids come back below under other
    // names.
    const { id, user_id, client_role, setting, ...shown } = found;
    const branch_obj = company.shops
      .flatMap(({ branches }) => branches)
      .find(branch => branch.id === found.branch_id);
    // Sex and birthday follow from the id: 18 is even and gives '0' and the year 1998.
    return {
      ...shown,
      id: user_id,
      identification: `NV${id}`,
      phone_code: 84,
      position: POSITIONS[client_role],
      branch: branch_obj?.name,
      branch_obj,
      sex: user_id % 2 ? '1' : '0',
      birthday: `19${80 + (user_id % 20)}-05-12 00:00:00`,
      is_identify: false,
    };
  },

  'POST employee/update-avatar': ({ body }) => {
    if (!(body.avatar instanceof Object)) throw new Refusal(1, 'Chưa có ảnh.');
  },

  'POST employee/update-setting': ({ member, body }) => {
    // Only names that the member's settings already have are copied, so a body can't add new ones.
    for (const name of Object.keys(member.setting)) if (name in body) member.setting[name] = body[name];
    return { organization_id: member.id, setting: member.setting };
  },
  'POST employee/employee-tracker': ({ body }) => body.location,

  'POST employee/employee-tracker-v3': ({ company, member, body }) => {
    const { id } = body.shift as { readonly id?: string };
    const isOwn = company.shifts.some(shift => shift.id === id && shift.user_id === member.user_id);
    if (!isOwn) throw new Refusal(1, 'Nhân viên không có ca này.');
  },
};
