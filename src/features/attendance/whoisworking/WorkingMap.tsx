import { useEffect, useEffectEvent, useRef } from 'react';
import { Messages } from '@/messages/homeWidgets';
import type { PropsOf } from '@/services/navigation';
import { readPage } from '@/services/rest/restClient';
import { toPlaces } from '@/services/shiftPath';
import { useIntl } from '@/ui/intl';
import { type LocationMapHandle, LocationMapView } from '@/ui/map/LocationMapView';
import { ListPage } from '@/ui/pages/ListPage';
import { Loaded } from '@/ui/states/Loaded';
import { useRecord } from '@/ui/useRecord';
import type { HelpItem } from '../endpoints';

/** Each person at the place that they have shared last. */
function toMarkers(shifts: readonly HelpItem[]) {
  return shifts.flatMap(({ employee, locations }) => {
    const last = Array.isArray(locations) ? toPlaces(locations).at(-1) : undefined;
    return last ? { ...last, user: employee } : [];
  });
}

function People({ shifts }: { readonly shifts: readonly HelpItem[] }) {
  const map = useRef<LocationMapHandle>(null);
  const fit = useEffectEvent(() => map.current?.fitToMakers());
  useEffect(() => {
    if (shifts.length) fit();
  }, [shifts]);
  return <LocationMapView ref={map} markers={toMarkers(shifts)} style={{ borderRadius: 0 }} />;
}

/** Where everybody is who is working and shares their position. */
export default function WorkingMap({ componentId }: PropsOf<'ACTIVE_EMPLOYEE_MAP'>) {
  const { formatMessage } = useIntl();
  const load = useRecord('employee/on-working', { share_location: 1, is_all: 1 });
  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.who_is_working)}>
      <Loaded load={load}>{shifts => <People shifts={readPage(shifts).items} />}</Loaded>
    </ListPage>
  );
}
