import { Messages as Lists } from '@/messages/lists';
import { asName, type Fields } from '@/records/changeRecord';
import type { Branch } from '@/services/endpoints';
import type { Unit } from '@/state';
import {
  type Basics,
  basicFields,
  SimpleFormScreen,
  toBasics,
} from '@/subjects/simpleScreens/SimpleFormScreen';
import { FormChoice } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';
import { type UnitFormProps, units } from './units';

interface Values extends Basics {
  readonly region?: Unit;
}

const fields: Fields<Values> = { ...basicFields, region: [Lists.region, asName] };
const toValues = (branch: Partial<Branch>): Values => ({ ...toBasics(branch), region: branch.region });
const toBody = ({ region, ...basics }: Values) => ({ ...basics, region_id: region?.id });

export default function BranchForm(props: UnitFormProps<Branch> & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const { one, paths, path } = units.branch;
  return (
    <SimpleFormScreen
      {...props}
      kind="branch"
      title={formatMessage(one)}
      paths={paths}
      list={{ path, query: { is_all: 1 } }}
      fields={fields}
      toValues={toValues}
      toBody={toBody}
      addition={({ values, change }) => (
        <FormChoice<Unit>
          required
          label={formatMessage(Lists.region)}
          placeholder={formatMessage(Lists.region)}
          list={{ api: units.region.path, params: { is_all: 1 }, search: true }}
          selected={values.region}
          onSelect={region => change({ region })}
        />
      )}
    />
  );
}
