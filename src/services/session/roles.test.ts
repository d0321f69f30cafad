import type { Organization } from '@/state';
import { checkTaskPermission, isDemoAccount, isUserEmployee, isUserManager } from './roles';

const member = (fields: Partial<Organization>) => ({ organization_id: 1, user_id: 1, shop_id: 1, ...fields });

test('a role counts in any case, and a missing one is no role', () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  expect(isUserManager(member({ client_role: 'MANAGER' }))).toBe(true);
  expect(isUserEmployee(member({ client_role: 'MANAGER' }))).toBe(false);
  expect(warn).not.toHaveBeenCalled();
  expect(isUserManager(member({}))).toBe(false);
  expect(isUserEmployee()).toBe(false);
  expect(warn.mock.calls).toEqual([
    ['organization should be not null at isUserManager'],
    ['organization should be not null at isUserEmployee'],
  ]);
});

test.each([
  [member({ is_demo_account: 1 }), true],
  [member({ is_demo_account: '1' }), true],
  [member({ is_demo_account: 0 }), false],
  [undefined, false],
])('%j is a demo account: %s', (organization, isDemo) => {
  expect(isDemoAccount(organization)).toBe(isDemo);
});

test.each([
  [{ 7: { 'update-statuses': 1 } }, true],
  [{ 7: { 'update-statuses': 0 } }, false],
  [{ 8: { 'update-statuses': 1 } }, false],
  [null, false],
])('the rights %j let the columns of project 7 be changed: %s', (permissions, may) => {
  expect(checkTaskPermission(permissions, 7, 'update-statuses')).toBe(may);
});
