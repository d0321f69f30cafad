import { gotoRoute } from '@/services/navigation';
import type { Unit } from '@/state';
import { SimpleListScreen } from '@/subjects/simpleScreens/SimpleListScreen';
import { useIntl } from '@/ui/intl';
import { type UnitKind, units } from './units';

interface Props {
  readonly componentId: string;
  readonly kind: UnitKind;
}

export default function UnitList({ componentId, kind }: Props) {
  const { formatMessage } = useIntl();
  const { title, path, query, none, form, newLabel, listedLabel } = units[kind];
  return (
    <SimpleListScreen<Unit>
      componentId={componentId}
      title={formatMessage(title)}
      path={path}
      query={query}
      isWhole={false}
      emptyLabel={formatMessage(none)}
      kind={kind}
      onAdd={() => gotoRoute(form, { label: newLabel && formatMessage(newLabel) })}
      onSelectItem={item => gotoRoute(form, { item, label: listedLabel && formatMessage(listedLabel) })}
    />
  );
}
