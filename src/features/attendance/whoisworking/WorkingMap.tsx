import { Messages as Widgets } from '@/messages/homeWidgets';
import { Messages } from '@/messages/whoIsWorking';
import { useRecord } from '@/records/useRecord';
import type { PropsOf } from '@/services/navigation';
import { readPage } from '@/services/rest/restClient';
import { useIntl } from '@/ui/intl';
import { LocationMapView } from '@/ui/map/LocationMapView';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { Loaded } from '@/ui/states/Loaded';
import type { WorkingShift } from '../props';
import { toPlaces } from '../shiftPath';

/** Each person at the place that they have shared last. */
function toMarkers(shifts: readonly WorkingShift[]) {
  return shifts.flatMap(({ employee, locations }) => {
    const last = Array.isArray(locations) ? toPlaces(locations).at(-1) : undefined;
    return last ? { ...last, user: employee } : [];
  });
}

function People({ shifts }: { readonly shifts: readonly WorkingShift[] }) {
  const { formatMessage } = useIntl();
  const markers = toMarkers(shifts);
  if (!markers.length) return <EmptyState emptyLabel={formatMessage(Messages.nobody_shares)} />;
  return <LocationMapView markers={markers} style={{ borderRadius: 0 }} />;
}

/** Where everybody is who is working and shares their position. */
export default function WorkingMap({ componentId }: PropsOf<'ACTIVE_EMPLOYEE_MAP'>) {
  const { formatMessage } = useIntl();
  const load = useRecord('employee/on-working', { share_location: 1, is_all: 1 });
  return (
    <ListPage componentId={componentId} title={formatMessage(Widgets.who_is_working)}>
      <Loaded load={load}>{shifts => <People shifts={readPage(shifts).items} />}</Loaded>
    </ListPage>
  );
}
