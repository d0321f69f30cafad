import { useState } from 'react';
import { valuesOf } from '@/services/employees/values';
import type { Employee, EmployeeDetail } from '@/state';
import { usePages } from '@/ui/lists/usePages';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { LoadingOverlay } from '@/ui/states/LoadingOverlay';
import { Devices } from './Devices';
import { Information } from './Information';
import { type Tab, Tabs } from './Tabs';
import { useEmployeeForm } from './useEmployeeForm';

interface Props {
  readonly componentId: string;
  readonly employee: Employee;
  readonly onDelete?: (employee: Employee) => void;
}

interface LoadedProps extends Props {
  readonly record: EmployeeDetail;
  /** Called after a phone was removed. */
  readonly onChange: (record: EmployeeDetail) => void;
}

function LoadedEmployee({ record, onChange, ...props }: LoadedProps) {
  const [tab, setTab] = useState<Tab>('information');
  const form = useEmployeeForm({ componentId: props.componentId, start: valuesOf(record), record });
  return (
    <>
      <Tabs current={tab} onChoose={setTab} />
      {tab === 'information' ? (
        <Information form={form} record={record} {...props} />
      ) : (
        <Devices record={record} canRemove={form.canEdit} onChange={onChange} />
      )}
    </>
  );
}

/** Lists don't contain enough of an employee to save the form, so the full record is loaded first. */
export function KnownEmployee(props: Props) {
  const { employee } = props;
  const { rows, loading, failure, reload, put } = usePages({
    path: 'employee/detail',
    query: { user_id: employee.id, page: undefined },
    isWhole: true,
    // The reply is a single record.
    toRows: data => [data as EmployeeDetail],
  });
  const [loaded] = rows;
  if (!loaded) return loading ? <LoadingOverlay /> : <FailedLoad error={failure?.error} retry={reload} />;

  function onChange(changed: EmployeeDetail) {
    put(changed);
    reload();
  }
  return <LoadedEmployee {...props} record={{ ...employee, ...loaded }} onChange={onChange} />;
}
