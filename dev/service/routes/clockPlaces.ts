import { type ClockPlace, PUBLIC_IP, placesOf } from '../company/clockPlaces';
import { pageOf } from '../pages';
import { HttpError, Refusal } from '../reply';
import type { Area, MemberCall } from '../route';
import { shopOf } from '../shop';

function save(call: MemberCall, id: number) {
  const { body } = call;
  if (!body.name) throw new Refusal(400, 'Vui lòng nhập tên.');
  if (!body.branch_id) throw new Refusal(400, 'Vui lòng chọn chi nhánh.');
  const { branches } = shopOf(call);
  const find = (one: unknown) => branches.find(branch => `${branch.id}` === `${one}`);
  const extra = Array.isArray(body.extra_branch_ids) ? body.extra_branch_ids : [];
  const place: ClockPlace = {
    ...body,
    id,
    branch_obj: find(body.branch_id),
    extra_branch_obj: extra.flatMap(one => find(one) ?? []),
    ...(body.type === 'qrcode' && { qrcode_data: { qrcode_id: `hoxly-place-${id}` } }),
  };
  const places = placesOf(call.company);
  const at = places.findIndex(known => known.id === id);
  if (at < 0) places.unshift(place);
  else places[at] = place;
  return place;
}

export const { routes, foreignRoutes }: Area = {
  routes: {
    'GET wifi/list-wifi': ({ company, query }) =>
      pageOf(
        placesOf(company).filter(({ type }) => type === query.type),
        query,
      ),
    'POST wifi/add-wifi': call =>
      save(call, 1 + Math.max(600, ...placesOf(call.company).map(({ id }) => id))),
    'POST wifi/update-wifi': call => save(call, Number(call.body.id)),
    'POST wifi/delete-wifi': ({ company, body }) => {
      const places = placesOf(company);
      const at = places.findIndex(({ id }) => id === Number(body.id));
      if (at < 0) throw new HttpError(404);
      places.splice(at, 1);
    },
  },
  foreignRoutes: { 'GET /v1/ip': () => ({ status: 200, body: { ip: PUBLIC_IP } }) },
};
