import { gotoRoute } from '@/services/navigation';
import { SimpleListScreen } from '@/subjects/simpleScreens/SimpleListScreen';
import { useIntl } from '@/ui/intl';
import type { ClockPlace } from '../props';
import { kinds, type PlaceKind, typeOf } from './kinds';

interface Props {
  readonly componentId: string;
  readonly kind: PlaceKind;
}

/** The places of one kind where employees may clock in and out. */
export default function PlaceList({ componentId, kind }: Props) {
  const { formatMessage } = useIntl();
  const { title, form } = kinds[kind];
  return (
    <SimpleListScreen<ClockPlace>
      componentId={componentId}
      title={formatMessage(title)}
      path="wifi/list-wifi"
      query={typeOf(kind)}
      kind="clockPlace"
      onAdd={() => gotoRoute(form)}
      onSelectItem={item => gotoRoute(form, { item })}
    />
  );
}
