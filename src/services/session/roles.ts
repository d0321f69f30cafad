import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import type { Id, Organization } from '@/state';
import type { TaskPrivilege } from '@/state/taskRecords';
import { showSystemAlert } from '../notices/overlays';
import { warn } from '../reporting/warn';

const hasRole = (role: string, test: string) => (organization?: Organization) => {
  if (!organization?.client_role) warn(`organization should be not null at ${test}`);
  return organization?.client_role?.toLowerCase() === role;
};

export const isUserManager = hasRole('manager', 'isUserManager');
export const isUserRegion = hasRole('region', 'isUserRegion');
export const isUserBranch = hasRole('branch', 'isUserBranch');
export const isUserEmployee = hasRole('employee', 'isUserEmployee');

export const leadsOthers = (organization?: Organization) =>
  isUserManager(organization) || isUserRegion(organization) || isUserBranch(organization);

export const isDemoAccount = (organization?: Organization) => Number(organization?.is_demo_account) === 1;

/** Whether the rights in this project, or to this task, include the given one. */
export const checkTaskPermission = (
  permissions: Readonly<Record<string, TaskPrivilege | undefined>> | null,
  id: Id,
  right: string,
) => Boolean(permissions?.[id]?.[right]);

/** Shown in place of a feature that demo accounts may not use. */
export function showDemoAccountAlert() {
  const intl = getIntl();
  showSystemAlert({
    title: intl.formatMessage(Messages.sorry_somethingwrong),
    content: intl.formatMessage(Messages.demo_feature_limited),
    okButtonText: intl.formatMessage(Messages.ok),
    isSingle: true,
  });
}
