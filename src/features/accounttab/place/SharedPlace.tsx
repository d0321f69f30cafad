import { useRef } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages as Files } from '@/messages/files';
import { Messages } from '@/messages/map';
import type { PropsOf } from '@/services/navigation';
import { openLink } from '@/services/navigation/openLink';
import { getPlaceLink } from '@/services/navigation/places';
import { share } from '@/services/navigation/share';
import { AppButton } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { useIntl } from '@/ui/intl';
import { type LocationMapHandle, LocationMapView } from '@/ui/map/LocationMapView';
import { PlacePin } from '@/ui/map/PlacePin';
import { Page } from '@/ui/pages/Page';

/** A place that somebody has shared, and the way there. */
export default function SharedPlace({ componentId, place }: PropsOf<'MAPVIEW'>) {
  const { formatMessage } = useIntl();
  const map = useRef<LocationMapHandle>(null);
  const link = getPlaceLink(place);
  const name = place.name || formatMessage(Common.location);
  return (
    <Page
      componentId={componentId}
      title={name}
      foot={
        <ButtonRow style={{ flex: 1 }}>
          <AppButton bordered label={formatMessage(Files.share)} onPress={() => void share(link)} />
          <AppButton label={formatMessage(Messages.directions)} onPress={() => void openLink(link)} />
        </ButtonRow>
      }
    >
      <LocationMapView
        ref={map}
        showsMyLocationButton
        onMapReady={() => map.current?.fitToCoordinates([place])}
        style={{ flex: 1, borderRadius: 0 }}
      >
        <PlacePin opensAtOnce point={place} name={name} />
      </LocationMapView>
    </Page>
  );
}
