import { useState } from 'react';
import { Messages } from '@/messages/clockPlaces';
import { Messages as Lists } from '@/messages/lists';
import type { Unit } from '@/state';
import { FormUnit, FormUnits } from '@/ui/form/FormUnit';
import { useIntl } from '@/ui/intl';
import type { PlaceForm } from './usePlaceForm';

/** The branches whose employees may clock at the place. */
export function BranchRows({ form: { item, change } }: { readonly form: PlaceForm }) {
  const { formatMessage } = useIntl();
  const [branch, setBranch] = useState(item.branch_obj);
  const [others, setOthers] = useState<readonly Unit[]>(item.extra_branch_obj ?? []);
  return (
    <>
      <FormUnit
        required
        kind="branch"
        placeholder={formatMessage(Lists.select_branch)}
        selected={branch}
        onSelect={chosen => {
          setBranch(chosen);
          change({ branch_id: chosen.id });
        }}
      />
      <FormUnits
        kind="branch"
        label={formatMessage(Messages.secondary_branch)}
        selected={others}
        onSelect={chosen => {
          setOthers(chosen);
          change({ extra_branch_ids: chosen.map(({ id }) => id) });
        }}
      />
    </>
  );
}
