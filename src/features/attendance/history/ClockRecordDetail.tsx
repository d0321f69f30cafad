/*
 * Draws the full page for one clock record, which arrives complete in the route's data, so the
 * record itself is not fetched here. The blocks below pick their own fields from it;
 * ConnectionFacts and Pins draw nothing when theirs are missing.
 */
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import type { PropsOf } from '@/services/navigation';
import { selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { ClockPhoto } from './ClockPhoto';
import { ClockPlaceMap } from './ClockPlaceMap';
import { ConnectionFacts } from './ConnectionFacts';
import { Person } from './Person';
import { Pins } from './Pins';
import { RecordFacts } from './RecordFacts';

/** Everything that is known about one clock-in or clock-out. */
export default function ClockRecordDetail({ componentId, data }: PropsOf<'DETAIL_IN_OUT_HISTORY'>) {
  const { formatMessage } = useIntl();
  // Person needs the organization of the signed-in user to decide whether the units must be
  // loaded.
  const organization = useSelector(selectors.getUserOrganization);
  return (
    <CardPage componentId={componentId} title={formatMessage(Common.detail)}>
      <Person record={data} organization={organization} />
      <RecordFacts record={data} />
      <ClockPlaceMap record={data} />
      <ConnectionFacts record={data} />
      <Pins pins={data.pins} />
      <ClockPhoto record={data} />
    </CardPage>
  );
}
