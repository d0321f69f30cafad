import { useDispatch, useSelector } from 'react-redux';
import { Messages } from '@/messages/employees';
import { toSaveBody } from '@/services/employees/saveBody';
import { type EmployeeValues, toRow, valuesOf } from '@/services/employees/values';
import { back, gotoRoute } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { changeRecord } from '@/services/rest/changeRecord';
import { actions, type Employee, type EmployeeDetail, type Id, selectors } from '@/state';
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

/** The record itself has much that the form doesn't show. */
const known = (record: EmployeeDetail) => ({ ...valuesOf(record), record });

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
      return createEmployee(toSaveBody(values, shop_id), values);
    }
    return submit(() => behindSpinner(send()), { onSent: onCreated });
  }

  function onCreated(isFirstStep: boolean) {
    showBriefMessage(formatMessage(Messages.create_employee_success));
    if (isFirstStep) return gotoRoute('Home', privileges ?? {});
    tellCreated('employee');
    back(componentId);
  }

  const update = (shown: EmployeeDetail, changes: Edits) =>
    changeRecord({
      shown: known(shown),
      changes,
      read: async () => known({ ...shown, ...(await fetchEmployee(shown.id)) }),
      async write({ record, ...edited }) {
        const values = await complete(edited, {});
        await updateEmployee(toSaveBody(values, shop_id, record));
        return { ...record, ...toRow(record, values) };
      },
    });

  function onUpdated(id: Id, employee?: Employee) {
    showBriefMessage(formatMessage(Messages.update_employee_success));
    tellStored('employee', employee);
    if (isSameId(id, user_id)) dispatch(actions.fetchUserOrganization());
    back(componentId);
  }

  return {
    busy,
    save: (start: EmployeeValues, edits: Edits, record?: EmployeeDetail) =>
      record
        ? submit(() => behindSpinner(update(record, edits)), {
            onSent: ({ reply }) => onUpdated(record.id, reply),
            isRepeatable: true,
          })
        : create(start, edits),
  };
}
