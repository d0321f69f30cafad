import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/employees';
import { tellRemoved } from '@/records/stored';
import { useRemoval } from '@/records/useRemoval';
import { isUserManager } from '@/services/session/roles';
import { type Employee, type EmployeeDetail, selectors } from '@/state';
import { AppButton } from '@/ui/buttons/Button';
import { FormBody } from '@/ui/form/FormBody';
import { useIntl } from '@/ui/intl';
import { SectionTitle } from '@/ui/SectionTitle';
import { DetailFields, MainFields } from './fields';
import { Invitation } from './Invitation';
import type { EmployeeForm } from './useEmployeeForm';

interface Props {
  readonly componentId: string;
  readonly employee: Employee;
}

function DeleteButton({ componentId, employee }: Props) {
  const { formatMessage } = useIntl();
  const { busy, remove } = useRemoval(componentId);
  const onPress = () =>
    remove({
      name: employee.name,
      path: 'employee/delete-employee',
      body: { user_id: employee.id },
      notice: Messages.delete_employee_success,
      onRemoved: () => tellRemoved('employee', employee.id),
    });
  return (
    <AppButton
      borderedError
      disabled={busy}
      label={formatMessage(Messages.delete_employee)}
      onPress={onPress}
    />
  );
}

/** All details of an employee, to read or to edit. */
export function Information({
  form,
  record,
  ...props
}: Props & { readonly form: EmployeeForm; readonly record: EmployeeDetail }) {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  return (
    <FormBody end={isUserManager(organization) && <DeleteButton {...props} />}>
      <Invitation record={record} />
      <SectionTitle title={formatMessage(Common.personal_profile)} />
      <MainFields form={form} />
      <DetailFields form={form} />
    </FormBody>
  );
}
