/*
 * Turns a member of the company into the employee record that lists show, and tests such a record
 * against a filter. `employeeOf` takes the department and position from the profile that
 * `profileOf` gives, then replaces ids by the records of the shop. `isWanted` works on that
 * result, because it compares the ids inside those records.
 */
import type { Company, Member } from './company';
import { groups } from './company/groups';
import { createProfile } from './company/profiles';
import type { Shop } from './company/shops';

/**
 * A profile made here is returned but not put into `profiles`.
 */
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
  // An id that the shop doesn't know gives undefined here, while the plain id still appears in the
  // result.
  const branch_obj = shop.branches.find(({ id }) => id === branch_id);
  const department_obj = shop.departments.find(({ id }) => id === department_id);
  const position_obj = shop.positions.find(({ id }) => id === position_id);
  // `id` is the id of the user, not that of the membership.
  return {
    id: user_id,
    identification,
    name,
    phone,
    phone_code: 84,
    email,
    client_role,
    shop_id,
    branch_id,
    department_id,
    region_id: branch_obj?.region?.id,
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

type Employee = ReturnType<typeof employeeOf>;
/**
 * The keys under which `employeeOf` puts a record with an `id`. An employee without that record
 * fails a filter on it.
 */
type Unit = 'region_obj' | 'branch_obj' | 'department_obj' | 'position_obj';

/** Whether a list was asked for this employee, by a part of the name and by units. What is missing fits all. */
export const isWanted = (
  employee: Employee,
  name: unknown,
  units: Readonly<Partial<Record<Unit, unknown>>>,
) =>
  employee.name.toLowerCase().includes(String(name ?? '').toLowerCase()) &&
  Object.entries(units).every(([unit, id]) => !id || `${employee[unit as Unit]?.id}` === `${id}`);
