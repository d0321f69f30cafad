import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/employees';
import { loadScreen } from '@/platform/navigation';
import { back, gotoRoute } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { handleDefaultEmail, handleDefaultPhone } from '@/services/words/text';
import { type EmployeeDetail, selectors, type Unit } from '@/state';
import { useTopBar } from '@/ui/bars/useTopBar';
import { useIntl } from '@/ui/intl';
import { reloadEmployees } from '@/ui/lists/useEmployeeList';
import { useSubmit } from '@/ui/useSubmit';
import { createEmployee, fetchNextCode, send } from './calls';
import { toSaveBody } from './saveBody';
import { type ChoiceName, canEditStaff, type EmployeeValues, withPlace } from './values';

export type EmployeeForm = ReturnType<typeof useEmployeeForm>;

/** If there is no suggestion, the user types a code by hand. */
function useNextCode(isNeeded: boolean) {
  const [code, setCode] = useState('');
  useEffect(() => {
    if (isNeeded) fetchNextCode().then(setCode, () => {});
  }, [isNeeded]);
  return code;
}

interface Props {
  readonly componentId: string;
  readonly start: EmployeeValues;
  /** The record to edit; without one the form creates a new one. */
  readonly record?: EmployeeDetail;
}

/** Edits are kept apart from the initial values, so that a late reply only fills untouched fields. */
export function useEmployeeForm({ componentId, start, record }: Props) {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  const privileges = useSelector(selectors.getPrivilege);
  useEffect(() => void loadScreen('PICKER'), []);
  const { busy, submit } = useSubmit();
  const [touched, setTouched] = useState<Partial<EmployeeValues>>({});
  const nextCode = useNextCode(!start.identification);

  const known = { ...start, identification: start.identification || nextCode };
  const values: EmployeeValues = { ...known, ...touched };
  const edit = (part: Partial<EmployeeValues>) => setTouched(held => ({ ...held, ...part }));

  function finish(isFirstStep: boolean) {
    showBriefMessage(
      formatMessage(record ? Messages.update_employee_success : Messages.create_employee_success),
    );
    if (isFirstStep) return gotoRoute('Home', privileges ?? {});
    reloadEmployees();
    back(componentId);
  }

  function save() {
    Keyboard.dismiss();
    if (!values.name) return showBriefMessage(formatMessage(Messages.pls_enter_fullname));
    const body = toSaveBody(values, organization?.shop_id, record);
    return submit(
      () => (record ? send('employee/update-employee', body).then(() => false) : createEmployee(body)),
      { onSent: finish, isRepeatable: Boolean(record) },
    );
  }

  const canEdit = canEditStaff(organization);
  const button = { label: formatMessage(record ? Common.save : Common.add), disabled: busy, onPress: save };
  useTopBar(componentId, { rightButtons: canEdit ? [button] : [] });

  return {
    /** Generated addresses and numbers are hidden, but stay in the record. */
    shown: {
      ...values,
      email: touched.email ?? handleDefaultEmail(known.email),
      phone: touched.phone ?? handleDefaultPhone(known.phone),
    },
    edit,
    canEdit,
    chosen: (name: ChoiceName) => (name === 'group' ? values.group : values.places[name]),
    choose: (name: ChoiceName, unit: Unit) =>
      edit(name === 'group' ? { group: unit } : { places: withPlace(values.places, name, unit) }),
  };
}
