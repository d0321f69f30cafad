import { useEffect, useState } from 'react';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/units';
import { loadScreen } from '@/platform/navigation';
import { gotoRoute } from '@/services/navigation';
import type { Unit } from '@/state';
import { FormButton } from '@/ui/form/FormButton';
import { useIntl } from '@/ui/intl';
import { SimpleFormScreen } from '@/ui/lists/SimpleFormScreen';
import { type Branch, type UnitFormProps, units } from './units';

export default function BranchForm(props: UnitFormProps<Branch> & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const { title, paths } = units.branch;
  const [region, setRegion] = useState(props.item?.region);
  useEffect(() => void loadScreen('PICKER'), []);
  const choose = () =>
    gotoRoute('PICKER', {
      api: units.region.path,
      params: { is_all: 1 },
      title: formatMessage(Lists.region),
      search: 'true',
      selectedItem: region,
      onSelectItem: (chosen: Unit) => setRegion(chosen),
    });
  return (
    <SimpleFormScreen
      {...props}
      title={formatMessage(title)}
      paths={paths}
      extra={region && { region_id: region.id }}
      addition={
        <FormButton
          noIcon
          required
          label={formatMessage(Messages.regions)}
          placeholder={formatMessage(Lists.region)}
          value={region?.name}
          onPress={choose}
        />
      }
    />
  );
}
