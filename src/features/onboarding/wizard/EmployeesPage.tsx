import { Messages as Staff } from '@/messages/employees';
import { Messages } from '@/messages/organization';
import { useIntl } from '@/ui/intl';
import { Loaded } from '@/ui/states/Loaded';
import { AddLink } from './AddLink';
import { EmployeeFields } from './EmployeeFields';
import { Hint } from './Hint';
import { newEmployee, replaceRow } from './setup';
import type { Wizard } from './useWizard';

export function EmployeesPage({ setup: { employees }, change, context, lists }: Wizard) {
  const { formatMessage } = useIntl();
  const add = () => change({ employees: [...employees, newEmployee(employees[0]?.position)] });
  return (
    <>
      <Hint text={Messages.organization_description_5} />
      <Loaded load={lists.groups}>
        {groups => (
          <>
            {employees.map(row => (
              <EmployeeFields
                key={row.key}
                row={row}
                groups={groups}
                defaultGroup={context.defaultGroup}
                onChange={part => change({ employees: replaceRow(employees, row.key, part) })}
                onDelete={
                  employees.length > 1
                    ? () => change({ employees: employees.filter(({ key }) => key !== row.key) })
                    : undefined
                }
              />
            ))}
            <AddLink label={formatMessage(Staff.add_employee)} onPress={add} />
          </>
        )}
      </Loaded>
    </>
  );
}
