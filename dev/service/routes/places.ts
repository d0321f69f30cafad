/*
 * Plays a place search over a fixed list of five places. The first call finds places by part of
 * their description and hands out ids, and the second turns such an id into coordinates.
 */
import type { ForeignRoutes } from '../route';

/** With latitude and longitude. */
const places = [
  ['Chợ Bến Thành, Quận 1, TP. Hồ Chí Minh', 10.7725, 106.698],
  ['Nhà thờ Đức Bà, Quận 1, TP. Hồ Chí Minh', 10.7798, 106.699],
  ['Ga Sài Gòn, Quận 3, TP. Hồ Chí Minh', 10.7823, 106.6771],
  ['Cầu Rồng, Hải Châu, Đà Nẵng', 16.0612, 108.2279],
  ['Hồ Hoàn Kiếm, Hoàn Kiếm, Hà Nội', 21.0288, 105.8525],
] as const;

/** Answers like the place search of Google Maps. */
export const foreignRoutes: ForeignRoutes = {
  'GET /maps/api/place/autocomplete/json': ({ query: { input = '' } }) => {
    // The id is the index in `places`, so it must be taken before filtering: “hoàn” finds only the
    // last place, and its id is still 4.
    const predictions = places
      .map(([description], place_id) => ({ description, place_id: `${place_id}` }))
      .filter(({ description }) => description.toLowerCase().includes(input.toLowerCase()));
    return { status: 200, body: { status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions } };
  },
  'GET /maps/api/place/details/json': ({ query }) => {
    const place = places[Number(query.placeid)];
    if (!place) return { status: 200, body: { status: 'NOT_FOUND' } };
    const [, lat, lng] = place;
    return { status: 200, body: { status: 'OK', result: { geometry: { location: { lat, lng } } } } };
  },
};
