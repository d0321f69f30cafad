import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/employees';
import { type ChoiceName, type EmployeeValues, withPlace } from '@/services/employees/values';
import { leadsOthers } from '@/services/session/roles';
import { handleDefaultEmail, handleDefaultPhone } from '@/services/words/text';
import { type EmployeeDetail, selectors, type Unit } from '@/state';
import { useTopBar } from '@/ui/bars/useTopBar';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { fetchNextCode } from './calls';
import { useSaving } from './useSaving';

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
  const { busy, save } = useSaving(componentId);
  const [touched, setTouched] = useState<Partial<EmployeeValues>>({});
  const nextCode = useNextCode(!start.identification);

  const edits = nextCode ? { identification: nextCode, ...touched } : touched;
  const values: EmployeeValues = { ...start, ...edits };
  const edit = (part: Partial<EmployeeValues>) => setTouched(held => ({ ...held, ...part }));

  const { errors, check } = useChecks({
    name: !values.name.trim() && formatMessage(Messages.pls_enter_fullname),
  });

  function submit() {
    Keyboard.dismiss();
    if (check()) return save(start, edits, record);
  }

  const canEdit = leadsOthers(organization);
  const button = { label: formatMessage(record ? Common.save : Common.add), disabled: busy, onPress: submit };
  useTopBar(componentId, { rightButtons: canEdit ? [button] : [] });

  return {
    /** Generated addresses and numbers are hidden, but stay in the record. */
    shown: {
      ...values,
      email: touched.email ?? handleDefaultEmail(start.email),
      phone: touched.phone ?? handleDefaultPhone(start.phone),
    },
    edit,
    errors,
    canEdit,
    chosen: (name: ChoiceName) => (name === 'group' ? values.group : values.places[name]),
    choose: (name: ChoiceName, unit: Unit) =>
      edit(name === 'group' ? { group: unit } : { places: withPlace(values.places, name, unit) }),
  };
}
