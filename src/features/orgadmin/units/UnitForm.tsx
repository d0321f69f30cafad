import { basicFields, SimpleFormScreen, toBasics } from '@/subjects/simpleScreens/SimpleFormScreen';
import { useIntl } from '@/ui/intl';
import { type UnitFormProps, type UnitKind, units } from './units';

interface Props extends UnitFormProps {
  readonly componentId: string;
  readonly kind: UnitKind;
}

export default function UnitForm({ kind, ...form }: Props) {
  const { formatMessage } = useIntl();
  const { one, paths, path } = units[kind];
  return (
    <SimpleFormScreen
      kind={kind}
      title={formatMessage(one)}
      paths={paths}
      list={{ path, query: { is_all: 1 } }}
      fields={basicFields}
      toValues={toBasics}
      toBody={toBasics}
      {...form}
    />
  );
}
