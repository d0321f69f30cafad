import { useDispatch, useSelector } from 'react-redux';
import { Messages } from '@/messages/employees';
import { toSaveBody } from '@/services/employees/saveBody';
import { type EmployeeValues, toRow, valuesOf } from '@/services/employees/values';
import { back, gotoRoute } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { actions, type Employee, type EmployeeDetail, selectors } from '@/state';
import { isSameId } from '@/state/rows';
import { useIntl } from '@/ui/intl';
import { tellCreated, tellStored } from '@/ui/stored';
import { useSubmit } from '@/ui/useSubmit';
import { createEmployee, fetchEmployee, fetchNextCode, updateEmployee } from './calls';

type Edits = Partial<EmployeeValues>;

/** Whoever saves quickly is faster than the suggested code. */
async function complete(start: EmployeeValues, edits: Edits): Promise<EmployeeValues> {
  const code = edits.identification ?? (start.identification || fetchNextCode().catch(() => ''));
  return { ...start, ...edits, identification: await code };
}

/** Creates employees, or stores what was edited of one. The form closes on success. */
export function useSaving(componentId: string) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const { shop_id, user_id } = useSelector(selectors.getUserOrganization) ?? {};
  const privileges = useSelector(selectors.getPrivilege);
  const { busy, submit } = useSubmit();

  function create(start: EmployeeValues, edits: Edits) {
    async function send() {
      const values = await complete(start, edits);
      return createEmployee(toSaveBody(values, shop_id), values.name);
    }
    return submit(() => behindSpinner(send()), { onSent: onCreated });
  }

  function onCreated(isFirstStep: boolean) {
    showBriefMessage(formatMessage(Messages.create_employee_success));
    if (isFirstStep) return gotoRoute('Home', privileges ?? {});
    tellCreated('employee');
    back(componentId);
  }

  /** Somebody else may have stored something since the form opened. It stays, but for the edited fields. */
  async function update(record: EmployeeDetail, edits: Edits) {
    const latest = { ...record, ...(await fetchEmployee(record.id)) };
    const values = await complete(valuesOf(latest), edits);
    await updateEmployee(toSaveBody(values, shop_id, latest));
    return { ...latest, ...toRow(latest, values) };
  }

  function onUpdated(employee: Employee) {
    showBriefMessage(formatMessage(Messages.update_employee_success));
    tellStored('employee', employee);
    if (isSameId(employee.id, user_id)) dispatch(actions.fetchUserOrganization());
    back(componentId);
  }

  return {
    busy,
    save: (start: EmployeeValues, edits: Edits, record?: EmployeeDetail) =>
      record
        ? submit(() => behindSpinner(update(record, edits)), { onSent: onUpdated, isRepeatable: true })
        : create(start, edits),
  };
}
