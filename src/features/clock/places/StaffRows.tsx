import { Messages } from '@/messages/clockPlaces';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { showBriefMessage } from '@/services/notices';
import type { Employee, Unit } from '@/state';
import { chooseEmployees } from '@/subjects/employees/chooseEmployee';
import { FormQuestion } from '@/ui/form/FormQuestion';
import { fieldIcons } from '@/ui/form/fieldIcons';
import { useIntl } from '@/ui/intl';
import { chooseRow } from '@/ui/lists/chooseRow';
import type { PlaceForm } from './usePlaceForm';

/** Narrows the place to a department or to some people. */
export function StaffRows({ form: { values, change } }: { readonly form: PlaceForm }) {
  const { formatMessage } = useIntl();
  const { branch, users = [] } = values;
  const isNamed = users.every(({ name }) => name);
  const department = formatMessage(Lists.department);

  function hasBranch() {
    if (!branch) showBriefMessage(formatMessage(Lists.please_select_branch));
    return Boolean(branch);
  }
  const askDepartment = async () =>
    hasBranch()
      ? chooseRow<Unit>(
          { title: department, api: 'department/list-departments', search: true },
          values.department,
        )
      : undefined;
  function askUsers() {
    hasBranch();
    const selectedBranch = { id: branch?.id };
    return chooseEmployees(users, { selectedBranch, is_only_branch: 1, showPositionFilterOnly: true });
  }

  return (
    <>
      <FormQuestion<Unit>
        label={department}
        screen="PICKER"
        value={values.department?.name}
        ask={askDepartment}
        onSelect={chosen => change({ department: chosen })}
      />
      <FormQuestion<readonly Employee[]>
        label={formatMessage(Common.staff)}
        placeholder={formatMessage(Common.select_employee)}
        screen="ADD_EMPLOYEE_TO_SHIFT"
        icon={fieldIcons.person}
        lines={3}
        value={
          isNamed
            ? users.map(({ name }) => name).join(', ')
            : formatMessage(Messages.staff_count, { n: users.length })
        }
        ask={askUsers}
        onSelect={chosen => change({ users: chosen })}
      />
    </>
  );
}
