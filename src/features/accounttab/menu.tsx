import type { ReactNode } from 'react';
import {
  IconAlertBell,
  IconAppointments,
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
import { gotoRoute } from '@/services/navigation';
import { notify } from '@/services/reporting/crashReporter';
import { PrivilegeKeys } from '@/services/session/privilegeKeys';
import { paint } from '@/theme/palette';
import { openAbout } from './about/openAbout';
import { openKpi, openReport, openTimeOff, switchWorkplace, type TabContext } from './destinations';

export interface MenuRow {
  readonly message: MessageEntry;
  readonly icon: ReactNode;
  readonly privilegeKey?: string;
  readonly open: (tab: TabContext) => void;
  /** Shown before the chevron. */
  readonly value?: (tab: TabContext) => string;
  /** Acts right away instead of opening a screen, so it has no chevron. */
  readonly isAction?: boolean;
}

const refreshApp = () => void updates.restart().catch(notify);

const size = { width: 20, height: 20 };

/** The groups of the menu. A row shows if the user has its privilege. */
export const menu: readonly (readonly MenuRow[])[] = [
  [
    {
      message: Common.manage_tool,
      icon: <IconManageGear width={18} height={20} />,
      privilegeKey: PrivilegeKeys.ACCOUNT_MENU_MANAGEMENT_SETTING,
      open: () => gotoRoute('TAB_ACCOUNT_MANAGE_TOOL'),
    },
    {
      message: Messages.tab_report,
      icon: <IconReportBars {...size} />,
      privilegeKey: PrivilegeKeys.REPORT_BUTTON,
      open: openReport,
    },
    {
      message: Messages.manage_leave,
      icon: <IconDateField {...size} color={paint.green} />,
      privilegeKey: PrivilegeKeys.ACCOUNT_MENU_TIME_OFF,
      open: openTimeOff,
    },
    {
      message: Messages.appointments,
      icon: <IconAppointments {...size} />,
      privilegeKey: PrivilegeKeys.WORK_SCHEDULE_BUTTON,
      open: () => gotoRoute('WORK_SCHEDULE_LIST'),
    },
    {
      message: Messages.salary_table,
      icon: <IconPayslip {...size} />,
      privilegeKey: PrivilegeKeys.ACCOUNT_MENU_PAY_SLIP,
      open: () => gotoRoute('SALARY_TABLE_LIST'),
    },
    {
      message: Messages.kpi_manager,
      icon: <IconKpi {...size} />,
      privilegeKey: PrivilegeKeys.ACCOUNT_MENU_KPI,
      open: openKpi,
    },
  ],
  [
    {
      message: Settings.system_language,
      icon: <IconLanguageGlobe {...size} />,
      open: ({ chooseLanguage }) => chooseLanguage(),
      value: ({ formatMessage }) =>
        formatMessage(formatMessage(Common.locale) === 'vi' ? Common.vi : Common.en),
    },
    {
      message: Messages.config_alert_shift,
      icon: <IconAlertBell {...size} />,
      open: () => gotoRoute('SHIFT_NOTIFICATION_SETTING'),
    },
    {
      message: Common.switch_business,
      icon: <IconSwitchWorkplace {...size} />,
      open: switchWorkplace,
    },
  ],
  [
    {
      message: Messages.about_app,
      icon: <IconHelpQuestion {...size} />,
      open: openAbout,
    },
    {
      message: Messages.refresh_app,
      icon: <IconRefreshArrows {...size} />,
      open: refreshApp,
      isAction: true,
    },
    {
      message: Messages.account_security_center,
      icon: <IconSecurityShield {...size} />,
      open: () => gotoRoute('ACCOUNT_SECURITY_CENTER'),
    },
  ],
];
