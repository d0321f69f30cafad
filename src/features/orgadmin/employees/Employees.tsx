import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/lists';
import { leadsOthers } from '@/services/session/roles';
import { selectors } from '@/state';
import { EmployeeList } from '@/subjects/employees/EmployeeList';
import { type EmployeeListProps, useEmployeeList } from '@/subjects/employees/useEmployeeList';
import { addButton } from '@/ui/bars/barButtons';
import { useTopBar } from '@/ui/bars/useTopBar';
import { useIntl } from '@/ui/intl';
import { showAddMenu } from './addMenu';
import { InviteRequests, useInviteRequests } from './InviteRequests';

interface Props extends EmployeeListProps {
  readonly title?: string;
  readonly backButton?: boolean;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    TAB_EMPLOYEES: Props;
    ADD_EMPLOYEE_TO_SHIFT: Props;
  }
}

/** Home tabs have titles of their own. */
const isTab = (componentId: string) => componentId === 'TAB_EMPLOYEES';

/** The company's employees, to manage or to select from. */
export default function Employees({
  componentId,
  title,
  backButton,
  ...props
}: Props & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  const list = useEmployeeList(props);
  const { multiSelect, isNormalList } = props;
  const requests = useInviteRequests(componentId, !isNormalList && list.pages.loading === 'first');

  const select = { label: formatMessage(Common.select), onPress: list.finish };
  const add = addButton(() => showAddMenu(componentId, organization));
  const addButtons = !isNormalList && leadsOthers(organization) ? [add] : [];
  useTopBar(componentId, {
    ...(!isTab(componentId) && { title: title ?? formatMessage(Messages.employees), backButton }),
    borderless: true,
    rightButtons: multiSelect ? [select] : addButtons,
  });
  const header = requests?.items.length ? <InviteRequests {...requests} /> : null;
  return <EmployeeList {...props} list={list} header={header} />;
}
