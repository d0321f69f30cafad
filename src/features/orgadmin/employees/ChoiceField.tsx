/*
 * Connects one entry of the choices to the employee form. The form supplies the selected unit and
 * takes the new one, while the list's parameters depend on the places shown in the form and on the
 * organization.
 */
import { useSelector } from 'react-redux';
import { selectors, type Unit } from '@/state';
import { FormChoice } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';
import { type choices, paramsOf } from './choices';
import type { EmployeeForm } from './useEmployeeForm';

interface Props {
  readonly form: EmployeeForm;
  readonly choice: (typeof choices)[number];
}

/** A row whose value is selected from one of the company's lists. */
export function ChoiceField({ form, choice }: Props) {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  const { name, label, api, isPaging, isOpenTo } = choice;
  // Stands after the hooks, which must run on every render. A choice without isOpenTo is shown to
  // everyone.
  if (isOpenTo && !isOpenTo(organization)) return null;
  return (
    <FormChoice<Unit>
      label={formatMessage(label)}
      placeholder={formatMessage(label)}
      disabled={!form.canEdit}
      list={{ api, isPaging, params: paramsOf(choice, form.shown.places, organization) }}
      selected={form.chosen(name)}
      onSelect={unit => form.choose(name, unit)}
    />
  );
}
