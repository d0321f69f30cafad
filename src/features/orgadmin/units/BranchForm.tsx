import { useState } from 'react';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/units';
import { gotoRoute } from '@/services/navigation';
import type { Unit } from '@/state';
import { FormButton } from '@/ui/form/FormButton';
import { useIntl } from '@/ui/intl';
import { SimpleFormScreen } from '@/ui/lists/SimpleFormScreen';
import { type UnitFormProps, units } from './units';

/** Branches are listed with the region that they lie in. */
type Branch = Unit & { readonly region?: Unit };

export default function BranchForm(props: UnitFormProps & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const { title, paths } = units.branch;
  const [region, setRegion] = useState((props.item as Branch | undefined)?.region);
  const choose = () =>
    gotoRoute('PICKER', {
      api: units.region.path,
      search: 'true',
      selectedItem: region,
      // The rows of that list are regions.
      onSelectItem: chosen => setRegion(chosen as Unit),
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
