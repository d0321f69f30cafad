import { useState } from 'react';
import { Messages } from '@/messages/employees';
import { useRecord } from '@/records/useRecord';
import type { Employee, EmployeeDetail } from '@/state';
import { valuesOf } from '@/subjects/employees/values';
import { EditGuard } from '@/ui/form/EditGuard';
import { useIntl } from '@/ui/intl';
import { Loaded } from '@/ui/states/Loaded';
import { Tabs } from '@/ui/tabs/Tabs';
import { Devices } from './Devices';
import { Information } from './Information';
import { useEmployeeForm } from './useEmployeeForm';

interface Props {
  readonly componentId: string;
  readonly employee: Employee;
}

interface LoadedProps extends Props {
  readonly record: EmployeeDetail;
  /** Called after a phone was removed. */
  readonly onChange: (record: EmployeeDetail) => void;
}

function LoadedEmployee({ record, onChange, ...props }: LoadedProps) {
  const { formatMessage } = useIntl();
  const [tab, setTab] = useState<'information' | 'devices'>('information');
  const form = useEmployeeForm({ componentId: props.componentId, start: valuesOf(record), record });
  return (
    <EditGuard asksToClose={form.asksToClose}>
      <Tabs
        current={tab}
        onChoose={setTab}
        tabs={[
          {
            id: 'information',
            label: formatMessage(Messages.list_informations),
            content: <Information form={form} record={record} {...props} />,
          },
          {
            id: 'devices',
            label: formatMessage(Messages.devices),
            content: <Devices record={record} canRemove={form.canEdit} onChange={onChange} />,
          },
        ]}
      />
    </EditGuard>
  );
}

/** Lists don't contain enough of an employee to save the form, so the full record is loaded first. */
export function KnownEmployee(props: Props) {
  const { employee } = props;
  const load = useRecord('employee/detail', { user_id: employee.id });
  function onChange(changed: EmployeeDetail) {
    load.put(changed);
    load.retry();
  }
  return (
    <Loaded load={load}>
      {loaded => <LoadedEmployee {...props} record={{ ...employee, ...loaded }} onChange={onChange} />}
    </Loaded>
  );
}
