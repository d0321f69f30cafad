import { useEffect, useEffectEvent } from 'react';
import { Messages } from '@/messages/clockPlaces';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { executeGetUserLocation, requestLocationPermissionWithCheck } from '@/services/device/position';
import { endTutorialStep } from '@/services/getStarted';
import type { PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { FormAddress } from '@/ui/form/FormAddress';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import { PointPicker } from '@/ui/map/PointPicker';
import { toPoint } from '@/ui/map/points';
import type { ClockPlace } from '../props';
import { BranchRows } from './BranchRows';
import { PlaceFormPage } from './PlaceFormPage';
import type { PlaceValues } from './placeValues';
import { StaffRows } from './StaffRows';
import { usePlaceForm } from './usePlaceForm';

/** A point on the map, and how far from it people may clock. */
export default function LocationForm({ from_started_step, ...props }: PropsOf<'ADD_LOCATION_SCREEN'>) {
  const { formatMessage } = useIntl();
  const onCreated = () => from_started_step && void endTutorialStep(0);
  const form = usePlaceForm('location', { ...props, onCreated }, { radius: '150' });
  const { values, isNew, change } = form;
  const { spot } = values;
  const point = toPoint(spot);
  const move = (part: Partial<PlaceValues['spot']>) => change({ spot: { ...spot, ...part } });

  // Whatever was chosen while the position was being found stays.
  const begin = useEffectEvent(
    ({ latitude, longitude }: Required<Pick<ClockPlace, 'latitude' | 'longitude'>>) => {
      if (!point) move({ latitude, longitude });
    },
  );
  useEffect(() => {
    if (!isNew) return;
    void requestLocationPermissionWithCheck()
      .then(executeGetUserLocation)
      .then(fix => fix && begin(fix));
  }, [isNew]);

  function hasPoint() {
    if (!point) showBriefMessage(formatMessage(Messages.please_select_point));
    return Boolean(point);
  }
  return (
    <PlaceFormPage
      {...props}
      title={isNew ? formatMessage(Messages.create_location) : 'GPS'}
      form={form}
      check={hasPoint}
    >
      <FormInput
        required
        label={formatMessage(Lists.name)}
        placeholder={formatMessage(Lists.please_type)}
        value={values.name ?? ''}
        onChangeText={name => change({ name })}
      />
      <FormAddress
        required
        label={formatMessage(Common.address)}
        placeholder={formatMessage(Lists.please_type)}
        value={spot.address ?? ''}
        onChangeText={address => move({ address })}
        onPlace={(address, place) => move({ address, ...place })}
      />
      <PointPicker point={point} radius={Number(spot.radius) || 0} onMove={move} />
      <FormInput
        label={formatMessage(Common.radius_m)}
        placeholder={formatMessage(Lists.please_type)}
        keyboardType="numeric"
        value={String(spot.radius ?? '')}
        onChangeText={radius => move({ radius })}
      />
      <BranchRows form={form} />
      <StaffRows form={form} />
    </PlaceFormPage>
  );
}
