import type { Company, Member } from './company';
import { groups } from './company/groups';
import { createProfile } from './company/profiles';
import type { Shop } from './company/shops';
import { pagedList } from './pages';
import type { MemberCall, Routes } from './route';
import { shopOf } from './shop';

export const profileOf = ({ profiles }: Company, shop: Shop, member: Member) =>
  profiles.get(member.user_id) ?? createProfile(shop, member);

/** An employee, as lists show them. */
export function employeeOf(company: Company, shop: Shop, member: Member) {
  const { user_id, client_role, name, phone, email, shop_id, branch_id } = member;
  const { identification, department_id, position_id, is_not_login_before } = profileOf(
    company,
    shop,
    member,
  );
  const branch_obj = shop.branches.find(({ id }) => id === branch_id);
  const department_obj = shop.departments.find(({ id }) => id === department_id);
  const position_obj = shop.positions.find(({ id }) => id === position_id);
  return {
    id: user_id,
    identification,
    name,
    phone,
    phone_code: 84,
    email,
    shop_id,
    branch_id,
    region_obj: branch_obj?.region,
    branch_obj,
    department: department_obj?.name,
    department_obj,
    position: position_obj?.name,
    position_obj,
    group_obj: groups.find(group => group.client_role === client_role),
    is_not_login_before,
  };
}

function listStaff(call: MemberCall) {
  const { 'filter[name]': text = '', region_id, branch_id, department_id, position_id } = call.query;
  const shop = shopOf(call);
  const wanted = {
    region_obj: region_id,
    branch_obj: branch_id,
    department_obj: department_id,
    position_obj: position_id,
  };
  const isWanted = (employee: ReturnType<typeof employeeOf>) =>
    employee.name.toLowerCase().includes(text.toLowerCase()) &&
    Object.entries(wanted).every(
      ([unit, id]) => !id || `${employee[unit as keyof typeof wanted]?.id}` === id,
    );
  return call.company.members
    .filter(({ shop_id }) => shop_id === shop.id)
    .map(member => employeeOf(call.company, shop, member))
    .filter(isWanted);
}

export const staffRoutes: Routes = {
  'GET employee/list': call => pagedList(listStaff(call), call.query),
  'GET task-bundle/list-user': call => pagedList(listStaff(call), call.query),
  'GET request/approver-list-for-choosing': call => listStaff(call).slice(0, 3),
  'GET employee-list/list-by-shift-assignment': call => listStaff(call),
};
