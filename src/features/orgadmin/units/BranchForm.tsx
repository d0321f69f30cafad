import { useState } from 'react';
import { Messages as Lists } from '@/messages/lists';
import type { Branch } from '@/services/endpoints';
import type { Unit } from '@/state';
import { FormChoice } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';
import { SimpleFormScreen } from '@/ui/lists/SimpleFormScreen';
import { type UnitFormProps, units } from './units';

export default function BranchForm(props: UnitFormProps<Branch> & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const { one, paths, path } = units.branch;
  const [region, setRegion] = useState(props.item?.region);
  return (
    <SimpleFormScreen
      {...props}
      kind="branch"
      title={formatMessage(one)}
      paths={paths}
      list={{ path, query: { is_all: 1 } }}
      toExtra={item => ({ region_id: item.region_id ?? item.region?.id })}
      addition={change => (
        <FormChoice<Unit>
          required
          label={formatMessage(Lists.region)}
          placeholder={formatMessage(Lists.region)}
          list={{ api: units.region.path, params: { is_all: 1 }, search: true }}
          selected={region}
          onSelect={chosen => {
            setRegion(chosen);
            change({ region_id: chosen.id });
          }}
        />
      )}
    />
  );
}
