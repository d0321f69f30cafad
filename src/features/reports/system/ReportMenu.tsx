/*
 * Builds the report menu from two sections: the company's own dashboards, whose sources are
 * loaded, and the system's reports, which come from the fixed groups in `menuConst`. Pressing an
 * item only opens another route with the source or group it stands for. The user's organization
 * decides whether the sections appear and whether reports on single employees are offered.
 */
import { ActivityIndicator } from 'react-native';
import { useSelector } from 'react-redux';
import { IconIdCards } from '@/icons/reports';
import { Messages as Account } from '@/messages/accounttab';
import { Messages } from '@/messages/reports';
import { useRecord } from '@/records/useRecord';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { isUserBranch, isUserEmployee, isUserManager, isUserRegion } from '@/services/session/roles';
import { type Employee, selectors } from '@/state';
import { theme } from '@/theme';
import { MenuCard } from '@/ui/cards/MenuCard';
import { MenuItem } from '@/ui/cards/MenuItem';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Section } from '@/ui/Section';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { menuConst } from './groups';
import { toSourceRows } from './sources';

/** What the dashboards that the company has built are about. */
function MyReports() {
  const { formatMessage } = useIntl();
  const { data, error, isLoading, retry } = useRecord('customized-dashboard/list-menu');
  // The error is tested first, so it shows even if earlier data is at hand. The spinner needs
  // `!data`, so rows that are already there stay during another load.
  if (error) return <FailedLoad isRow error={error} retry={retry} />;
  if (isLoading && !data) return <ActivityIndicator color={theme.colorPrimary} />;
  // Sources without a readable name drop out here, so even a reply with entries can leave no rows.
  // The whole section then goes, heading included.
  const rows = toSourceRows(data ?? []);
  if (!rows.length) return null;
  return (
    <Section title={formatMessage(Messages.my_report)}>
      <MenuCard>
        {rows.map(({ key, title, icon }) => (
          <MenuItem
            key={key}
            icon={icon}
            title={formatMessage(title)}
            onPress={() => gotoRoute('DASH_BOARD_LIST', { source: key })}
          />
        ))}
      </MenuCard>
    </Section>
  );
}

function SystemReports() {
  const intl = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  // One of the three roles is enough. Without any, the item for reports on single employees is
  // hidden.
  const leads = [isUserManager, isUserRegion, isUserBranch].some(test => test(organization));
  const title = intl.formatMessage(Messages.report_of_employee);
  // Opens the list of employees as a picker. It bears the title of the menu item, and
  // `onItemSelect` carries the chosen employee to `EMPLOYEE_REPORT`.
  const chooseEmployee = () =>
    gotoRoute('TAB_EMPLOYEES', {
      backButton: true,
      isNormalList: true,
      title,
      // The list stays open below, to go on with another employee.
      onItemSelect: (user: Employee) => gotoRoute('EMPLOYEE_REPORT', { user, report: true }),
    });
  return (
    <Section title={intl.formatMessage(Messages.system_report)}>
      <MenuCard>
        {menuConst(intl).map(group => (
          <MenuItem
            key={group.title}
            icon={group.icon}
            title={group.title}
            onPress={() => gotoRoute('LIST_REPORT', { chart: group })}
          />
        ))}
        {leads && <MenuItem icon={<IconIdCards />} title={title} onPress={chooseEmployee} />}
      </MenuCard>
    </Section>
  );
}

/** The reports that managers open. */
export default function ReportMenu({ componentId }: PropsOf<'TAB_REPORT'>) {
  const { formatMessage } = useIntl();
  // Tested before the sections are mounted, so that for these users `MyReports` never asks for its
  // list.
  const isEmployee = isUserEmployee(useSelector(selectors.getUserOrganization));
  return (
    <CardPage componentId={componentId} title={formatMessage(Account.tab_report)}>
      {isEmployee ? (
        <EmptyState />
      ) : (
        <>
          <MyReports />
          <SystemReports />
        </>
      )}
    </CardPage>
  );
}
