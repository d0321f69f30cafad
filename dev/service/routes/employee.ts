import { shiftPath } from '../company/shiftPath';
import { Refusal } from '../reply';
import type { Routes } from '../route';

export const routes: Routes = {
  'POST employee/update-setting': ({ member, body }) => {
    for (const name of Object.keys(member.setting))
      if (name in body) member.setting[name] = body[name as keyof typeof body];
    return { organization_id: member.id, setting: member.setting };
  },

  'POST employee/employee-tracker-v3': ({ company, member, body }) => {
    const { id } = body.shift as { readonly id?: string };
    const isOwn = company.shifts.some(shift => shift.id === id && shift.user_id === member.user_id);
    if (!isOwn) throw new Refusal(1, 'Nhân viên không có ca này.');
  },

  'GET employee/employee-shift-path': ({ company, query }) => {
    const shift = company.shifts.find(({ id }) => id === query.employee_shift_id);
    if (!shift) throw new Refusal(1, 'Không tìm thấy ca này.');
    const employee = company.members.find(({ user_id }) => user_id === shift.user_id);
    return { fullname: employee?.name, locations: shiftPath(shift) };
  },
};
