import { IconDateField, IconKpiResultList, IconKpiScoringList } from '@/icons/accountMenu';
import { Messages } from '@/messages/accounttab';
import type { MessageCatalog } from '@/messages/catalogue';
import { isRegistered } from '@/platform/navigation';
import { gotoRoute, type ScreenId, wayTo } from '@/services/navigation';
import { eventTrack } from '@/services/reporting/analytics';
import { isUserBranch, isUserManager, isUserRegion } from '@/services/session/roles';
import type { CurrentUser, Organization } from '@/state';
import { theme } from '@/theme';

/** What the rows need from the tab. */
export interface TabContext {
  readonly componentId: string;
  readonly organization?: Organization;
  readonly formatMessage: MessageCatalog['formatMessage'];
  readonly chooseLanguage: () => void;
}

export interface Destination {
  /** Every screen that pressing the row leads through. The row only shows if all of them exist. */
  readonly screens: readonly ScreenId[];
  readonly onPress: () => void;
}

export const isAvailable = ({ screens }: Destination) => screens.every(isRegistered);

export function toScreen<K extends ScreenId>(...target: Parameters<typeof wayTo<K>>): Destination {
  const { screen, open } = wayTo(...target);
  return { screens: [screen], onPress: open };
}

/** Managers open all reports, heads of a branch or region pick an employee, others see their own. */
export function toReport({ componentId, organization, formatMessage }: TabContext): Destination {
  if (isUserManager(organization)) return toScreen('TAB_REPORT', { componentId });
  if (!isUserBranch(organization) && !isUserRegion(organization))
    return toScreen('EMPLOYEE_REPORT', { componentId });
  return {
    screens: ['TAB_EMPLOYEES', 'EMPLOYEE_REPORT'],
    onPress: () =>
      gotoRoute('TAB_EMPLOYEES', {
        componentId,
        title: formatMessage(Messages.tab_report),
        backButton: true,
        isNormalList: true,
        onItemSelect: (user: CurrentUser) => gotoRoute('EMPLOYEE_REPORT', { user }),
      }),
  };
}

export const toTimeOff = ({ formatMessage }: TabContext): Destination => ({
  screens: ['LIST_MENU', 'LEAVE_DAY_LEFT'],
  onPress: () =>
    gotoRoute('LIST_MENU', {
      title: formatMessage(Messages.time_off),
      option: [
        {
          title: formatMessage(Messages.time_off_days),
          icon: <IconDateField color={theme.ColorMalachite} />,
          function: () => gotoRoute('LEAVE_DAY_LEFT'),
        },
      ],
    }),
});

export const toKpi = ({ formatMessage }: TabContext): Destination => ({
  screens: ['LIST_MENU', 'KPI_LIST'],
  onPress: () =>
    gotoRoute('LIST_MENU', {
      title: 'KPI',
      option: [
        {
          title: formatMessage(Messages.result_list),
          icon: <IconKpiResultList />,
          function: () => gotoRoute('KPI_LIST', { isResult: true }),
        },
        {
          title: formatMessage(Messages.scoring_list),
          icon: <IconKpiScoringList />,
          function: () => gotoRoute('KPI_LIST', { isResult: false }),
        },
      ],
    }),
});

export const toOtherWorkplace = ({ organization }: TabContext): Destination => ({
  screens: ['SELECT_SHOP_PRE_LOGIN'],
  onPress() {
    const { email, phone, phone_code } = organization ?? {};
    eventTrack('Press Switch Business');
    gotoRoute('SELECT_SHOP_PRE_LOGIN', {
      is_switch: 1,
      email,
      phone: phone?.replace(`+${phone_code ?? ''}`, '').replace(/^0+/, ''),
      phone_code,
    });
  },
});

/** Scans a QR code to sign in to the web administration. */
export function toWebAdmin({ componentId, formatMessage }: TabContext): Destination {
  const topBar = { visible: true };
  const title = formatMessage(Messages.confirm_admin_login);
  const onBarCodeRead = (code: string) =>
    gotoRoute('ADMIN_PANEL_LOGIN', { componentId, code, topBar: { ...topBar, title } });
  return {
    screens: ['MY_QRCODE', 'ADMIN_PANEL_LOGIN'],
    onPress: () => gotoRoute('MY_QRCODE', { componentId, onSuccess: onBarCodeRead, topBar }),
  };
}
