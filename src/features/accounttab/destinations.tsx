import { IconDateField, IconKpiResultList, IconKpiScoringList } from '@/icons/accountMenu';
import { Messages } from '@/messages/accounttab';
import type { MessageCatalog } from '@/messages/catalogue';
import { gotoRoute } from '@/services/navigation';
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

/** Managers open all reports, heads of a branch or region pick an employee, others see their own. */
export function openReport({ componentId, organization, formatMessage }: TabContext) {
  if (isUserManager(organization)) return gotoRoute('TAB_REPORT', { componentId });
  if (!isUserBranch(organization) && !isUserRegion(organization))
    return gotoRoute('EMPLOYEE_REPORT', { componentId });
  gotoRoute('TAB_EMPLOYEES', {
    componentId,
    title: formatMessage(Messages.tab_report),
    backButton: true,
    isNormalList: true,
    onItemSelect: (user: CurrentUser) => gotoRoute('EMPLOYEE_REPORT', { user }),
  });
}

export const openTimeOff = ({ formatMessage }: TabContext) =>
  gotoRoute('LIST_MENU', {
    title: formatMessage(Messages.time_off),
    option: [
      {
        title: formatMessage(Messages.time_off_days),
        icon: <IconDateField color={theme.ColorMalachite} />,
        function: () => gotoRoute('LEAVE_DAY_LEFT'),
      },
    ],
  });

export const openKpi = ({ formatMessage }: TabContext) =>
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
  });

export function switchWorkplace({ organization }: TabContext) {
  const { email, phone, phone_code } = organization ?? {};
  eventTrack('Press Switch Business');
  gotoRoute('SELECT_SHOP_PRE_LOGIN', {
    is_switch: 1,
    email,
    phone: phone?.replace(`+${phone_code ?? ''}`, '').replace(/^0+/, ''),
    phone_code,
  });
}

/** Scans a QR code to sign in to the web administration. */
export function scanForWebAdmin({ componentId, formatMessage }: TabContext) {
  const topBar = { visible: true };
  const title = formatMessage(Messages.confirm_admin_login);
  const onBarCodeRead = (code: string) =>
    gotoRoute('ADMIN_PANEL_LOGIN', { componentId, code, topBar: { ...topBar, title } });
  gotoRoute('MY_QRCODE', { componentId, onSuccess: onBarCodeRead, topBar });
}
