import type { ReactNode } from 'react';
import {
  IconAlertBell,
  IconDateField,
  IconHelpQuestion,
  IconKpi,
  IconLanguageGlobe,
  IconManageGear,
  IconPayslip,
  IconRefreshArrows,
  IconReportBars,
  IconSecurityShield,
  IconSwitchWorkplace,
} from '@/icons/accountMenu';
import { Messages } from '@/messages/accounttab';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages as Settings } from '@/messages/settings';
import { updates } from '@/platform/app/updates';
import { notify } from '@/services/reporting/crashReporter';
import { PrivilegeKeys } from '@/services/session/privilegeKeys';
import { paint } from '@/theme/palette';
import { toAbout } from './about/toAbout';
import {
  type Destination,
  type TabContext,
  toKpi,
  toOtherWorkplace,
  toReport,
  toScreen,
  toTimeOff,
} from './destinations';

export interface MenuRow {
  readonly message: MessageEntry;
  readonly icon: ReactNode;
  readonly privilegeKey?: string;
  readonly destination: (tab: TabContext) => Destination;
  /** Shown before the chevron. */
  readonly value?: (tab: TabContext) => string;
  /** Acts right away instead of opening a screen, so it has no chevron. */
  readonly isAction?: boolean;
}

const refreshApp = () => void updates.restart().catch(notify);

const size = { width: 20, height: 20 };

/** The groups of the menu. A row shows if the user has its privilege and its screens exist. */
export const menu: readonly (readonly MenuRow[])[] = [
  [
    {
      message: Common.manage_tool,
      icon: <IconManageGear width={18} height={20} />,
      privilegeKey: PrivilegeKeys.ACCOUNT_MENU_MANAGEMENT_SETTING,
      destination: () => toScreen('TAB_ACCOUNT_MANAGE_TOOL'),
    },
    {
      message: Messages.tab_report,
      icon: <IconReportBars {...size} />,
      privilegeKey: PrivilegeKeys.REPORT_BUTTON,
      destination: toReport,
    },
    {
      message: Messages.manage_leave,
      icon: <IconDateField {...size} color={paint.green} />,
      privilegeKey: PrivilegeKeys.ACCOUNT_MENU_TIME_OFF,
      destination: toTimeOff,
    },
    {
      message: Messages.salary_table,
      icon: <IconPayslip {...size} />,
      privilegeKey: PrivilegeKeys.ACCOUNT_MENU_PAY_SLIP,
      destination: () => toScreen('SALARY_TABLE_LIST'),
    },
    {
      message: Messages.kpi_manager,
      icon: <IconKpi {...size} />,
      privilegeKey: PrivilegeKeys.ACCOUNT_MENU_KPI,
      destination: toKpi,
    },
  ],
  [
    {
      message: Settings.system_language,
      icon: <IconLanguageGlobe {...size} />,
      destination: ({ chooseLanguage }) => ({ screens: [], onPress: chooseLanguage }),
      value: ({ formatMessage }) =>
        formatMessage(formatMessage(Common.locale) === 'vi' ? Common.vi : Common.en),
    },
    {
      message: Messages.config_alert_shift,
      icon: <IconAlertBell {...size} />,
      destination: () => toScreen('SHIFT_NOTIFICATION_SETTING'),
    },
    {
      message: Common.switch_business,
      icon: <IconSwitchWorkplace {...size} />,
      destination: toOtherWorkplace,
    },
  ],
  [
    {
      message: Messages.about_app,
      icon: <IconHelpQuestion {...size} />,
      destination: toAbout,
    },
    {
      message: Messages.refresh_app,
      icon: <IconRefreshArrows {...size} />,
      destination: () => ({ screens: [], onPress: refreshApp }),
      isAction: true,
    },
    {
      message: Messages.account_security_center,
      icon: <IconSecurityShield {...size} />,
      destination: () => toScreen('ACCOUNT_SECURITY_CENTER'),
    },
  ],
];
