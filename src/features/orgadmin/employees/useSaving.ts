import { useDispatch, useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/employees';
import type { Edits, Fields } from '@/records/changeRecord';
import { asName, asText, changeRecord } from '@/records/changeRecord';
import { readFrom } from '@/records/readFrom';
import { tellCreated, tellStored } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import { writeDate } from '@/services/dates';
import { back, gotoRoute } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { actions, type EmployeeDetail, selectors } from '@/state';
import { isSameId } from '@/state/rows';
import { toSaveBody } from '@/subjects/employees/saveBody';
import { type EmployeeValues, toRow, valuesOf } from '@/subjects/employees/values';
import { useIntl } from '@/ui/intl';
import { createEmployee, fetchNextCode, updateEmployee } from './calls';

const fields: Fields<EmployeeValues> = {
  name: [Common.full_name, asText],
  identification: [Messages.add_employee_form__identification, asText],
  phone: [Common.phone_number, ({ code, number }) => number && `+${code} ${number}`],
  email: [Common.email, asText],
  birthday: [Common.birthday, day => writeDate(day)],
  address: [Common.address, asText],
  group: [Messages.group_access, asName],
  places: [
    Common.company_profile,
    ({ region, branch, department, position }) =>
      [region, branch, department, position].flatMap(unit => unit?.name ?? []).join(', '),
  ],
};

/** The code that the form has suggested may be taken by now: others add people too. */
const complete = async (values: EmployeeValues): Promise<EmployeeValues> => ({
  ...values,
  identification: (await fetchNextCode().catch(() => '')) || values.identification,
});

/** Creates employees, or stores what was edited of one. The form closes on success. */
export function useSaving(componentId: string) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const { shop_id, user_id } = useSelector(selectors.getUserOrganization) ?? {};
  const privileges = useSelector(selectors.getPrivilege);
  const { busy, submit } = useSubmit();

  /** `isCoded` if somebody has decided about the code, even if to have none. */
  function create(entered: EmployeeValues, isCoded: boolean) {
    async function send() {
      const values = isCoded ? entered : await complete(entered);
      return createEmployee(toSaveBody(values, shop_id), values, entered);
    }
    return submit(() => behindSpinner(send()), { onSent: onCreated });
  }

  function onCreated(isFirstStep: boolean) {
    showBriefMessage(formatMessage(Messages.create_employee_success));
    if (isFirstStep) return gotoRoute('Home', privileges ?? {});
    tellCreated('employee');
    back(componentId);
  }

  function update(opened: EmployeeDetail, edits: Edits<EmployeeValues>) {
    const readDetail = readFrom('employee/detail', { user_id: opened.id });
    const save = () =>
      changeRecord({
        ...edits,
        fields,
        async read() {
          const detail = await readDetail();
          return detail && { ...opened, ...detail };
        },
        toValues: valuesOf,
        async write(edited, record) {
          const isCoded = edited.identification || edits.changes.identification !== undefined;
          const values = isCoded ? edited : await complete(edited);
          await updateEmployee(toSaveBody(values, shop_id, record));
          return { ...record, ...toRow(record, values) };
        },
      });
    return submit(() => behindSpinner(save()), {
      onSent({ kept }) {
        showBriefMessage(formatMessage(Messages.update_employee_success));
        tellStored('employee', kept);
        if (isSameId(opened.id, user_id)) dispatch(actions.fetchUserOrganization());
        back(componentId);
      },
    });
  }

  return { busy, create, update };
}
