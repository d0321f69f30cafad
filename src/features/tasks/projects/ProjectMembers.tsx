import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/lists';
import type { PropsOf } from '@/services/navigation';
import { EmployeeList } from '@/subjects/employees/EmployeeList';
import { useEmployeeList } from '@/subjects/employees/useEmployeeList';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';

/** Who takes part in a project. Only notifications lead here. */
export default function ProjectMembers({ componentId, bundle_id, ...choice }: PropsOf<'TASK_EMPLOYEE_LIST'>) {
  const { formatMessage } = useIntl();
  const props = { ...choice, api: 'bundle/list-user' as const, params: { bundle_id } };
  const list = useEmployeeList(props);
  const select = { label: formatMessage(Common.select), onPress: list.finish };
  return (
    <ListPage
      componentId={componentId}
      title={formatMessage(Messages.employees)}
      buttons={choice.multiSelect ? [select] : []}
    >
      <EmployeeList {...props} list={list} />
    </ListPage>
  );
}
