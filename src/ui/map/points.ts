import type { MapPoint } from '@/platform/map/types';
import type { Pictured } from '@/services/files/pictures';

/** A place on the map, as reported by the service or the device. */
export interface Place {
  readonly latitude: number | string;
  readonly longitude: number | string;
  /** In the service's time zone. */
  readonly created_at?: string;
  /** In metres per second. */
  readonly speed?: number | string;
  /** In metres. */
  readonly accuracy?: number | string;
  readonly user?: Person;
}

/** A place as a map shows it. */
export interface Marker extends Place {
  /** How many more people the pin stands for. */
  readonly others?: number;
  /** In place of telling what is known of the place. */
  readonly onPress?: () => void;
}

export type Person = Pictured & { readonly name?: string };

const read = (value: unknown) =>
  typeof value === 'string' ? Number.parseFloat(value) : Number(value ?? Number.NaN);

/** Undefined if the coordinates are missing or can't be read; any default would lie in the sea. */
export function toPoint(place: Partial<Pick<Place, 'latitude' | 'longitude'>>): MapPoint | undefined {
  const [latitude, longitude] = [read(place.latitude), read(place.longitude)];
  return Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180 ? { latitude, longitude } : undefined;
}

export const toPoints = (places: readonly Place[]) => places.flatMap(place => toPoint(place) ?? []);

/** Phones report a negative speed if they don't know it. */
export const toKilometresPerHour = (speed?: number | string) =>
  Math.round(Math.max(0, read(speed) || 0) * 36) / 10;
