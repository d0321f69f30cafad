import { DAY, serverTime } from './company/serverTime';
import type { MemberCall } from './route';
import { shopOf } from './shop';
import { employeeOf } from './staff';

/** The shifts of today at the caller's workplace, each with the person who works it. */
export function shiftsOfToday(call: MemberCall) {
  const { company } = call;
  const shop = shopOf(call);
  const today = serverTime().format(DAY);
  const staff = new Map(
    company.members
      .filter(({ shop_id }) => shop_id === shop.id)
      .map(member => [`${member.user_id} ${member.branch_id}`, member]),
  );
  return company.shifts.flatMap(shift => {
    const member = shift.working_day === today && staff.get(`${shift.user_id} ${shift.branch_id}`);
    return member ? [{ shift, member, employee: employeeOf(company, shop, member) }] : [];
  });
}
