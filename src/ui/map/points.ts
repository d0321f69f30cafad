import type { MapPoint } from '@/platform/map/types';
import type { Pictured } from '@/services/pictures';

/** A place on the map, as the service or the device tells it. */
export interface Place {
  readonly latitude: number | string;
  readonly longitude: number | string;
  /** The service's wall clock. */
  readonly created_at?: string;
  /** Metres a second. */
  readonly speed?: number | string;
  /** Metres. */
  readonly accuracy?: number | string;
  readonly user?: Person;
}

export type Person = Pictured & { readonly name?: string };

const read = (value: unknown) =>
  typeof value === 'string' ? Number.parseFloat(value) : Number(value ?? Number.NaN);

/** Nothing for a place that can't be read: a guess would lie in the sea. */
export function toPoint(place: Pick<Place, 'latitude' | 'longitude'>): MapPoint | undefined {
  const [latitude, longitude] = [read(place.latitude), read(place.longitude)];
  return Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180 ? { latitude, longitude } : undefined;
}

export const toPoints = (places: readonly Place[]) => places.flatMap(place => toPoint(place) ?? []);

/** Phones that can't tell their speed give a negative one. */
export const toKilometresAnHour = (speed?: number | string) =>
  Math.round(Math.max(0, read(speed) || 0) * 36) / 10;
