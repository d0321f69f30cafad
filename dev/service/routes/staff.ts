/*
 * Serves the staff lists of several screens from one search, listStaff, which keeps to the
 * caller's shop and applies the name and unit filters. The routes differ only in whether they page
 * the result, cut it short or send it whole.
 */
import { pagedList } from '../pages';
import type { MemberCall, Routes } from '../route';
import { shopOf } from '../shop';
import { employeeOf, isWanted } from '../staff';

function listStaff(call: MemberCall) {
  // The name filter wins over keyword, and keyword stands in when the filter is absent. An empty
  // filter still counts as sent.
  const {
    keyword = '',
    'filter[name]': text = keyword,
    region_id,
    branch_id,
    department_id,
    position_id,
  } = call.query;
  const shop = shopOf(call);
  const units = {
    region_obj: region_id,
    branch_obj: branch_id,
    department_obj: department_id,
    position_obj: position_id,
  };
  return call.company.members
    .filter(({ shop_id }) => shop_id === shop.id)
    .map(member => employeeOf(call.company, shop, member))
    .filter(employee => isWanted(employee, text, units));
}

export const routes: Routes = {
  'GET employee/list': call => pagedList(listStaff(call), call.query),
  'GET task-bundle/list-user': call => pagedList(listStaff(call), call.query),
  'GET bundle/list-user': call => pagedList(listStaff(call).slice(0, 12), call.query),
  'GET request/list-user': call => ({ items: listStaff(call) }),
  'GET request/approver-list-for-choosing': call => listStaff(call).slice(0, 3),
  'GET employee-list/list-by-shift-assignment': call => listStaff(call),
};
