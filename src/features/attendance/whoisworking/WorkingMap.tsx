/*
 * Shows on one map the people at work who share their position. The fetched shifts become people
 * with a point, the people become crowds, and each crowd becomes one marker. Pressing the marker
 * of several people offers a choice among them, which leads to the path of the chosen shift.
 */
import { Messages as Widgets } from '@/messages/homeWidgets';
import { Messages } from '@/messages/whoIsWorking';
import { useRecord } from '@/records/useRecord';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { readPage } from '@/services/rest/restClient';
import { useIntl } from '@/ui/intl';
import { chooseRow } from '@/ui/lists/chooseRow';
import { toGroups } from '@/ui/lists/groups';
import { LocationMapView } from '@/ui/map/LocationMapView';
import { toPoint } from '@/ui/map/points';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { Loaded } from '@/ui/states/Loaded';
import type { WorkingShift } from '../props';
import { toPlaces } from '../shiftPath';

/** More pins than this hold up a phone. */
const MANY = 300;

/** Each person at the place that they have shared last. */
function toPeople(shifts: readonly WorkingShift[]) {
  // An empty array drops the shift, so people without a usable position get no pin.
  return shifts.flatMap(shift => {
    // Entries without a position are skipped first, so this is the last one that has a place, even
    // if emptier entries follow it.
    const last = Array.isArray(shift.locations) ? toPlaces(shift.locations).at(-1) : undefined;
    const point = last && toPoint(last);
    // The point is spread after the place so that its coordinates win; those of a tracked place
    // may be texts.
    return point ? { ...last, ...point, user: shift.employee, shift } : [];
  });
}

type People = Readonly<ReturnType<typeof toPeople>>;

/** Who shares a pin: nobody or, if there are too many, those who are near each other. `room` is in degrees. */
function toCrowds(people: People, room = 0.0001): readonly People[] {
  // Up to 300 people each have a pin of their own, even if they stand at the same spot.
  if (people.length <= MANY) return people.map(person => [person]);
  // Rounds both coordinates to cells of a grid. With a `room` of 0.0001, latitudes 21.02850 and
  // 21.02853 both give 210285, while 21.02858 gives 210286. Neighbours on two sides of an edge
  // therefore stay apart.
  const crowds = toGroups(people, ({ latitude, longitude }) =>
    [latitude, longitude].map(at => Math.round(at / room)).join(),
  );
  // While there are still more than 300 cells, everybody is sorted anew into cells twice as wide:
  // 0.0001, 0.0002, 0.0004 and so on.
  return crowds.length > MANY ? toCrowds(people, room * 2) : crowds.map(({ rows }) => rows);
}

function Everybody({ shifts }: { readonly shifts: readonly WorkingShift[] }) {
  const { formatMessage } = useIntl();

  async function choose(crowd: People) {
    const title = formatMessage(Widgets.who_is_working);
    // The whole shift is kept beside the title, so the chosen row can be handed on as the shift
    // itself.
    const data = crowd.map(({ shift }) => ({ ...shift, title: shift.employee?.name }));
    const shift = await chooseRow<WorkingShift>({ title, data, search: true });
    if (shift) gotoRoute('ACTIVITY_EMPLOYEE_MAP', { shift, showEmployee: true });
  }
  const markers = toCrowds(toPeople(shifts)).flatMap(crowd => {
    const [first, ...others] = crowd;
    // A person alone keeps a plain marker, without a count or a press handler from here.
    if (!first || !others.length) return first ?? [];
    // The crowd stands at the place of its first person, who is not counted: five people give 4
    // others.
    return { ...first, others: others.length, onPress: () => void choose(crowd) };
  });
  // Also reached when people are at work but none of them has a position to show.
  if (!markers.length) return <EmptyState emptyLabel={formatMessage(Messages.nobody_shares)} />;
  return <LocationMapView markers={markers} style={{ borderRadius: 0 }} />;
}

/** Where everybody is who is working and shares their position. */
export default function WorkingMap({ componentId }: PropsOf<'ACTIVE_EMPLOYEE_MAP'>) {
  const { formatMessage } = useIntl();
  const load = useRecord('employee/on-working', { share_location: 1, is_all: 1 });
  return (
    <ListPage componentId={componentId} title={formatMessage(Widgets.who_is_working)}>
      <Loaded load={load}>{shifts => <Everybody shifts={readPage(shifts).items} />}</Loaded>
    </ListPage>
  );
}
