import type { ReactNode } from 'react';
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
import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/managerTools';
import { Messages as Units } from '@/messages/units';
import { gotoRoute, type Way, wayTo } from '@/services/navigation';
import { PrivilegeKeys } from '@/services/session/privilegeKeys';
import { type ToolRow, toOptions } from './toOptions';

const row = (message: MessageEntry, icon: ReactNode, privilegeKey: string, way: Way): ToolRow => ({
  message,
  icon,
  privilegeKey,
  screens: [way.screen],
  open: way.open,
});

const {
  ACCOUNT_COMPANY_REGION,
  ACCOUNT_COMPANY_BRANCH,
  ACCOUNT_COMPANY_POSITION,
  ACCOUNT_COMPANY_DEPARTMENT,
  ACCOUNT_COMPANY_WIFI,
  ACCOUNT_COMPANY_LOCATION,
  ACCOUNT_COMPANY_QRCODE,
  ACCOUNT_COMPANY_WANIP,
} = PrivilegeKeys;

const company = [
  row(Units.regions, <IconSetupRegion />, ACCOUNT_COMPANY_REGION, wayTo('REGION_LIST_SCREEN')),
  row(Units.branchs, <IconSetupBranch />, ACCOUNT_COMPANY_BRANCH, wayTo('BRANCH_LIST_SCREEN')),
  row(Units.positions, <IconSetupPosition />, ACCOUNT_COMPANY_POSITION, wayTo('POSITION_LIST_SCREEN')),
  row(
    Units.departments,
    <IconSetupDepartment />,
    ACCOUNT_COMPANY_DEPARTMENT,
    wayTo('DEPARTMENT_LIST_SCREEN'),
  ),
  row(Messages.wifi_preferences, <IconSetupWifi />, ACCOUNT_COMPANY_WIFI, wayTo('WIFI_LIST_SCREEN')),
  row(
    Messages.gps_preferences,
    <IconSetupLocation />,
    ACCOUNT_COMPANY_LOCATION,
    wayTo('LOCATION_LIST_SCREEN'),
  ),
  row(Messages.qr_timekeeping, <IconSetupQrCode />, ACCOUNT_COMPANY_QRCODE, wayTo('QR_LIST_SCREEN')),
  row(Messages.wan_ip_timekeeping, <IconSetupWanIp />, ACCOUNT_COMPANY_WANIP, wayTo('WAN_IP_LIST_SCREEN')),
];

export function gotoCompany() {
  const intl = getIntl();
  gotoRoute('LIST_MENU', {
    title: intl.formatMessage(Messages.company),
    option: toOptions(company, intl),
    isPrivilegeList: 1,
  });
}
