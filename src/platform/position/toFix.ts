import type { Fix } from './types';

/** A position, as both phones and browsers report it. */
interface Reading {
  readonly timestamp: number;
  readonly coords: {
    readonly latitude: number;
    readonly longitude: number;
    readonly accuracy: number | null;
    readonly altitude: number | null;
    readonly altitudeAccuracy: number | null;
    readonly heading: number | null;
    readonly speed: number | null;
  };
}

export const toFix = ({ coords, timestamp }: Reading, mocked = false): Fix => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  accuracy: coords.accuracy ?? undefined,
  altitude: coords.altitude ?? undefined,
  altitudeAccuracy: coords.altitudeAccuracy ?? undefined,
  speed: coords.speed ?? undefined,
  course: coords.heading ?? undefined,
  timestamp,
  mocked,
});
