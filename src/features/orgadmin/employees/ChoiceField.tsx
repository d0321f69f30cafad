import { useSelector } from 'react-redux';
import { gotoRoute } from '@/services/navigation';
import { selectors, type Unit } from '@/state';
import { FormButton } from '@/ui/form/FormButton';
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
  if (isOpenTo && !isOpenTo(organization)) return null;
  const chosen = form.chosen(name);
  const choose = () =>
    gotoRoute('PICKER', {
      api,
      isPaging,
      params: paramsOf(choice, form.shown.places, organization),
      title: formatMessage(label),
      selectedItem: chosen,
      onSelectItem: (unit: Unit) => form.choose(name, unit),
    });
  return (
    <FormButton
      noIcon
      label={formatMessage(label)}
      placeholder={formatMessage(label)}
      disabled={!form.canEdit}
      value={chosen?.name}
      onPress={choose}
    />
  );
}
