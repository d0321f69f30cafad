import { Platform } from 'react-native';
import { addresses } from '@/platform/config';

interface Place {
  readonly latitude: number;
  readonly longitude: number;
}

/** A link that shows the place in the phone's map app, to open or to share. */
export function getPlaceLink({ latitude, longitude }: Place) {
  const at = `${latitude},${longitude}`;
  return Platform.OS === 'ios'
    ? `${addresses.appleMaps}?ll=${at}&q=${at}&t=m`
    : `${addresses.googleMaps}?q=${at}`;
}
