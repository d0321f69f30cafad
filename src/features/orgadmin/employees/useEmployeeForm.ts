import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/employees';
import { leadsOthers } from '@/services/session/roles';
import { handleDefaultEmail, handleDefaultPhone } from '@/services/words/text';
import { type EmployeeDetail, selectors, type Unit } from '@/state';
import { type ChoiceName, type EmployeeValues, withPlace } from '@/subjects/employees/values';
import { useTopBar } from '@/ui/bars/useTopBar';
import { useEdits } from '@/ui/form/useEdits';
import { useIntl } from '@/ui/intl';
import { fetchNextCode } from './calls';
import { useSaving } from './useSaving';

export type EmployeeForm = ReturnType<typeof useEmployeeForm>;

/** Only shown: when the form is sent, `useSaving` asks again. */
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

/** A late reply only fills untouched fields. */
export function useEmployeeForm({ componentId, start, record }: Props) {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  const { busy, create, update } = useSaving(componentId);
  const nextCode = useNextCode(!start.identification);
  const form = useEdits(start, ({ name }) => ({
    name: !name.trim() && formatMessage(Messages.pls_enter_fullname),
  }));
  const { changes, shown } = form.edits;
  const isCoded = changes.identification !== undefined;
  const values = isCoded
    ? form.values
    : { ...form.values, identification: form.values.identification || nextCode };

  function submit() {
    Keyboard.dismiss();
    if (form.check()) return record ? update(record, form.edits) : create(values, isCoded);
  }

  const canEdit = leadsOthers(organization);
  const button = { label: formatMessage(record ? Common.save : Common.add), disabled: busy, onPress: submit };
  useTopBar(componentId, { rightButtons: canEdit ? [button] : [] });

  return {
    /** Generated addresses and numbers are hidden, but stay in the record. */
    shown: {
      ...values,
      email: values.email === shown.email ? handleDefaultEmail(values.email) : values.email,
      phone:
        values.phone.number === shown.phone.number
          ? handleDefaultPhone(values.phone.number)
          : values.phone.number,
    },
    phone: values.phone,
    edit: form.change,
    errors: form.errors,
    asksToClose: form.asksToClose,
    canEdit,
    chosen: (name: ChoiceName) => (name === 'group' ? values.group : values.places[name]),
    choose: (name: ChoiceName, unit: Unit) =>
      form.change(name === 'group' ? { group: unit } : { places: withPlace(values.places, name, unit) }),
  };
}
