import { config } from '@/platform/config';
import { send } from '@/platform/network/http';
import { notify } from './reporting/crashReporter';
import { withQuery } from './rest/query';

export interface PlaceSuggestion {
  readonly place_id: string;
  readonly description: string;
}

interface Answer {
  readonly status: string;
  readonly predictions?: readonly PlaceSuggestion[];
  readonly result?: {
    readonly geometry?: { readonly location: { readonly lat: number; readonly lng: number } };
  };
}

const { PLACES_URL, PLACES_KEY } = config;

/** Neither a server of one's own nor the stand-in service needs a key. */
export const hasPlaceSearch = () => !!(PLACES_KEY || PLACES_URL || config.SERVICE);

/** The map service is not ours: it gets neither the token nor anything about the device. */
async function callPlaces(operation: string, query: Readonly<Record<string, string>>): Promise<Answer> {
  const host = PLACES_URL || config.SERVICE || 'https://maps.googleapis.com';
  const reply = await send({
    method: 'GET',
    url: withQuery(`${host}/maps/api/place/${operation}/json`, { ...query, key: PLACES_KEY }),
    headers: {},
    timeoutMs: 10_000,
  });
  const answer: Answer = JSON.parse(await reply.text());
  if (answer.status === 'OK' || answer.status === 'ZERO_RESULTS') return answer;
  const refusal = new Error(`The place search has refused: ${answer.status}`);
  // The rest of the app hides this, but it can mean that the key is wrong or used up.
  notify(refusal);
  throw refusal;
}

export const suggestPlaces = async (input: string) =>
  (await callPlaces('autocomplete', { input })).predictions ?? [];

/** Rejects if the position isn't known, because the address would otherwise be kept with that of another place. */
export async function locatePlace({ place_id }: PlaceSuggestion) {
  const { result } = await callPlaces('details', { placeid: place_id, fields: 'geometry' });
  if (!result?.geometry) throw new Error('The place has no position');
  const { lat, lng } = result.geometry.location;
  return { latitude: lat, longitude: lng };
}
