import { Messages } from '@/messages/clockPlaces';
import { Messages as Lists } from '@/messages/lists';
import { FormUnit, FormUnits } from '@/subjects/units/FormUnit';
import { useIntl } from '@/ui/intl';
import type { PlaceForm } from './usePlaceForm';

/** The branches whose employees may clock at the place. */
export function BranchRows({ form: { values, change } }: { readonly form: PlaceForm }) {
  const { formatMessage } = useIntl();
  return (
    <>
      <FormUnit
        required
        kind="branch"
        placeholder={formatMessage(Lists.select_branch)}
        selected={values.branch}
        onSelect={branch => change({ branch })}
      />
      <FormUnits
        kind="branch"
        label={formatMessage(Messages.secondary_branch)}
        selected={values.others ?? []}
        onSelect={others => change({ others })}
      />
    </>
  );
}
