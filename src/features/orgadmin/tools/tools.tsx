import {
  IconToolCompany,
  IconToolEditTime,
  IconToolEmployees,
  IconToolQuickClock,
  IconToolSchedule,
  IconToolShifts,
  IconToolWebAdmin,
  IconToolWifiInfo,
} from '@/icons/managerTools';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/managerTools';
import { Messages as Tabs } from '@/messages/tabs';
import { addresses } from '@/platform/config';
import { gotoRoute } from '@/services/navigation';
import { openLink } from '@/services/navigation/openLink';
import { PrivilegeKeys } from '@/services/session/privilegeKeys';
import type { Employee } from '@/state';
import { gotoCompany } from './company';
import { showWifiInfo } from './showWifiInfo';
import type { ToolRow } from './toOptions';

/** The list stays open below, so that going back leads to the next employee. */
const editWorkDay = () =>
  gotoRoute('TAB_EMPLOYEES', {
    backButton: true,
    title: getIntl().formatMessage(Common.workdayedit),
    isNormalList: true,
    onItemSelect: (employeeInfo: Employee) => gotoRoute('WORK_DAY', { employeeInfo }),
  });

export const tools: readonly ToolRow[] = [
  {
    message: Messages.company,
    icon: <IconToolCompany />,
    privilegeKey: PrivilegeKeys.ACCOUNT_TOOL_COMPANY,
    open: gotoCompany,
  },
  {
    message: Tabs.employee,
    icon: <IconToolEmployees />,
    privilegeKey: PrivilegeKeys.ACCOUNT_TOOL_EMPLOYEE,
    open: () => gotoRoute('TAB_EMPLOYEES', { backButton: true }),
  },
  {
    message: Lists.work_shift,
    icon: <IconToolShifts />,
    privilegeKey: PrivilegeKeys.ACCOUNT_TOOL_SHIFT,
    open: () => gotoRoute('TAB_LIST_SHIFT'),
  },
  {
    message: Common.arrange_shift,
    icon: <IconToolSchedule />,
    privilegeKey: PrivilegeKeys.ACCOUNT_TOOL_WORKSCHEDULE,
    open: () => gotoRoute('TIME_SHEET'),
  },
  {
    message: Common.quick_check_shift,
    icon: <IconToolQuickClock />,
    privilegeKey: PrivilegeKeys.ACCOUNT_TOOL_ARRANGESHIFT,
    open: () => gotoRoute('QUICK_EMPLOYEE_SHIFT_CHECK'),
  },
  {
    message: Common.workdayedit,
    icon: <IconToolEditTime />,
    privilegeKey: PrivilegeKeys.ACCOUNT_TOOL_EDITWORK,
    open: editWorkDay,
  },
  {
    message: Messages.web_admin,
    icon: <IconToolWebAdmin />,
    privilegeKey: PrivilegeKeys.ACCOUNT_TOOL_WEBADMIN,
    open: () => openLink(addresses.admin),
  },
  {
    message: Messages.wifi_info,
    icon: <IconToolWifiInfo />,
    privilegeKey: PrivilegeKeys.ACCOUNT_TOOL_CONNECTION,
    open: showWifiInfo,
  },
];
