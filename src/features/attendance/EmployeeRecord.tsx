import { useSelector } from 'react-redux';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages as Employees } from '@/messages/employees';
import { Messages as Lists } from '@/messages/lists';
import { Messages as Profile } from '@/messages/profile';
import { tellRemoved } from '@/records/stored';
import { useRecord } from '@/records/useRecord';
import { useRemoval } from '@/records/useRemoval';
import type { PropsOf } from '@/services/navigation';
import { leadsOthers } from '@/services/session/roles';
import { type EmployeeDetail, selectors } from '@/state';
import { AppButton } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Loaded } from '@/ui/states/Loaded';

const sexes: Readonly<Record<string, MessageEntry>> = { 0: Profile.female, 1: Profile.male };

function Facts({ record }: { readonly record: EmployeeDetail }) {
  const { formatMessage } = useIntl();
  const sex = sexes[String(record.sex)] ?? Profile.other_sex;
  const facts = [
    [Employees.add_employee_form__identification, record.identification],
    [Common.full_name, record.name],
    [Common.sex, formatMessage(sex)],
    [Common.phone_number, record.phone],
    [Lists.position, record.position],
    [Lists.department, record.department],
    [Lists.branch, record.branch],
    [Lists.region, record.region],
  ] as const;
  return (
    <Card>
      {facts.map(([label, value]) => (
        <Fact key={label.id} label={formatMessage(label)} value={value} />
      ))}
    </Card>
  );
}

/** What a notification about an employee leads to. */
export default function EmployeeRecord({ componentId, employee }: PropsOf<'DETAIL_EMPLOYEE'>) {
  const { formatMessage } = useIntl();
  const canDelete = leadsOthers(useSelector(selectors.getUserOrganization));
  const load = useRecord('employee/detail', { user_id: employee.id });
  const { busy, remove } = useRemoval(componentId);
  return (
    <CardPage componentId={componentId} title={formatMessage(Common.detail)}>
      <Loaded load={load}>
        {record => (
          <>
            <Facts record={record} />
            {canDelete && (
              <AppButton
                borderedError
                disabled={busy}
                label={formatMessage(Employees.delete_employee)}
                onPress={() =>
                  remove({
                    name: record.name,
                    path: 'employee/delete-employee',
                    body: { user_id: record.id },
                    notice: Employees.delete_employee_success,
                    onRemoved: () => tellRemoved('employee', record.id),
                  })
                }
              />
            )}
          </>
        )}
      </Loaded>
    </CardPage>
  );
}
