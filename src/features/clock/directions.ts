import { Platform } from 'react-native';
import type { GpsData } from '@/effects/clock/refusal';
import { addresses } from '@/platform/config';
import { links } from '@/platform/links';
import { toPoint } from '@/ui/map/points';

type Place = GpsData['target_location'] | GpsData['user_location'];

function write(place: Place) {
  const point = place && toPoint(place);
  return point ? `${point.latitude},${point.longitude}` : '';
}

const waysBetween = (from: string, to: string) =>
  Platform.OS === 'ios'
    ? [`comgooglemaps://?daddr=${to}&directionsmode=walking`, `maps://?saddr=${from}&daddr=${to}&dirflg=w`]
    : [`${addresses.googleMaps}/dir/?api=1&destination=${to}&travelmode=walking`];

/** Opens the route to the workplace in the first maps app that is available. */
export async function openDirections({ target_location, user_location }: GpsData) {
  for (const address of waysBetween(write(user_location), write(target_location)))
    if (await links.open(address)) return;
}
