import {
  IconSetupBranch,
  IconSetupDepartment,
  IconSetupLocation,
  IconSetupPosition,
  IconSetupQrCode,
  IconSetupRegion,
  IconSetupWanIp,
  IconSetupWifi,
} from '@/icons/managerTools';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/managerTools';
import { Messages as Units } from '@/messages/units';
import { gotoRoute } from '@/services/navigation';
import { PrivilegeKeys } from '@/services/session/privilegeKeys';
import { type ToolRow, toOptions } from './toOptions';

const company: readonly ToolRow[] = [
  {
    message: Units.regions,
    icon: <IconSetupRegion />,
    privilegeKey: PrivilegeKeys.ACCOUNT_COMPANY_REGION,
    open: () => gotoRoute('REGION_LIST_SCREEN'),
  },
  {
    message: Units.branchs,
    icon: <IconSetupBranch />,
    privilegeKey: PrivilegeKeys.ACCOUNT_COMPANY_BRANCH,
    open: () => gotoRoute('BRANCH_LIST_SCREEN'),
  },
  {
    message: Units.positions,
    icon: <IconSetupPosition />,
    privilegeKey: PrivilegeKeys.ACCOUNT_COMPANY_POSITION,
    open: () => gotoRoute('POSITION_LIST_SCREEN'),
  },
  {
    message: Units.departments,
    icon: <IconSetupDepartment />,
    privilegeKey: PrivilegeKeys.ACCOUNT_COMPANY_DEPARTMENT,
    open: () => gotoRoute('DEPARTMENT_LIST_SCREEN'),
  },
  {
    message: Messages.wifi_preferences,
    icon: <IconSetupWifi />,
    privilegeKey: PrivilegeKeys.ACCOUNT_COMPANY_WIFI,
    open: () => gotoRoute('WIFI_LIST_SCREEN'),
  },
  {
    message: Messages.gps_preferences,
    icon: <IconSetupLocation />,
    privilegeKey: PrivilegeKeys.ACCOUNT_COMPANY_LOCATION,
    open: () => gotoRoute('LOCATION_LIST_SCREEN'),
  },
  {
    message: Messages.qr_timekeeping,
    icon: <IconSetupQrCode />,
    privilegeKey: PrivilegeKeys.ACCOUNT_COMPANY_QRCODE,
    open: () => gotoRoute('QR_LIST_SCREEN'),
  },
  {
    message: Messages.wan_ip_timekeeping,
    icon: <IconSetupWanIp />,
    privilegeKey: PrivilegeKeys.ACCOUNT_COMPANY_WANIP,
    open: () => gotoRoute('WAN_IP_LIST_SCREEN'),
  },
];

export function gotoCompany() {
  const intl = getIntl();
  gotoRoute('LIST_MENU', {
    title: intl.formatMessage(Messages.company),
    option: toOptions(company, intl),
    isPrivilegeList: 1,
  });
}
