/*
 * Lists and edits the four kinds of units of a shop with one set of functions. change builds the
 * add, update and remove routes for a kind, and list builds its paged list. Adding and updating
 * both end in save, which checks the input before it writes to the shop's array in place. Branches
 * are the special case: they must belong to a region of the same shop, and their list can be
 * filtered by region.
 */
import type { Path } from '../../../src/services/rest/endpoints';
import type { Shop, Unit } from '../company/shops';
import { pageOf } from '../pages';
import { HttpError, Refusal } from '../reply';
import type { MemberCall, Routes } from '../route';
import { shopOf } from '../shop';

type Kind = 'regions' | 'branches' | 'departments' | 'positions';
type Names = Readonly<Record<'add' | 'update' | 'remove', Path<'POST'>>>;

/**
 * The check must stay ahead of any use of the place: a -1 passed to splice would remove the last
 * unit.
 */
function placeOf(units: readonly Unit[], { id }: MemberCall['body']) {
  const at = units.findIndex(unit => unit.id === Number(id));
  if (at < 0) throw new HttpError(404);
  return at;
}

/** Without a place the unit is new. */
function save(shop: Shop, kind: Kind, id: number, { region_id, ...body }: MemberCall['body'], at?: number) {
  if (!body.name) throw new Refusal(1, 'Vui lòng nhập tên.');
  // For other kinds region is false, and spreading false adds nothing. The sent region_id is taken
  // out of the body so that a branch stores the id of the region found and not the text.
  const region = kind === 'branches' && shop.regions.find(one => `${one.id}` === `${region_id}`);
  if (kind === 'branches' && !region) throw new Refusal(1, 'Vui lòng chọn vùng.');
  // id and name come after the body and override what it holds under those names.
  const saved: Unit = {
    ...(body as object),
    id,
    name: String(body.name),
    ...(region && { region, region_id: region.id }),
  };
  // New units go to the front of the list, updated ones keep their place. An update replaces the
  // whole unit, so fields that weren't sent are gone.
  const units: Unit[] = shop[kind];
  if (at === undefined) units.unshift(saved);
  else units[at] = saved;
  return saved;
}

const change = (kind: Kind, { add, update, remove }: Names) => ({
  [`POST ${add}`]: (call: MemberCall) => {
    // Ids are counted across all shops, so a new one is unique within its kind. If the highest is
    // 40 the new id is 901, and if it is 950 the new id is 951.
    const known: readonly Unit[] = call.company.shops.flatMap(shop => shop[kind]);
    const id = 1 + Math.max(900, ...known.map(unit => unit.id));
    return save(shopOf(call), kind, id, call.body);
  },
  // The place is looked up before save runs, so an unknown id gives 404 even when the name is
  // missing too.
  [`POST ${update}`]: (call: MemberCall) =>
    save(shopOf(call), kind, Number(call.body.id), call.body, placeOf(shopOf(call)[kind], call.body)),
  [`POST ${remove}`]: (call: MemberCall) => {
    const units: Unit[] = shopOf(call)[kind];
    units.splice(placeOf(units, call.body), 1);
  },
});

/**
 * The shop is looked up when the call comes, so the list shows earlier changes.
 */
const list = (kind: Kind) => (call: MemberCall) => pageOf(shopOf(call)[kind], call.query);

export const routes: Routes = {
  'GET region/list': list('regions'),
  'GET branch/list': call => {
    // Takes every parameter whose name starts with region_id, such as region_id or region_id[0],
    // and skips empty ones. A branch in any of these regions matches; with none given, all
    // branches are listed.
    const wanted = Object.entries(call.query).flatMap(([name, id]) =>
      /^region_id/.test(name) && id ? [id] : [],
    );
    const { branches } = shopOf(call);
    return pageOf(
      wanted.length ? branches.filter(({ region }) => wanted.includes(`${region?.id}`)) : branches,
      call.query,
    );
  },
  'GET department/list': list('departments'),
  'GET department/list-departments': list('departments'),
  'GET position/list': list('positions'),
  'GET position/list-position-v2': list('positions'),

  ...change('regions', { add: 'region/add', update: 'region/update', remove: 'region/delete' }),
  ...change('branches', { add: 'branch/add', update: 'branch/update', remove: 'branch/delete' }),
  ...change('departments', {
    add: 'department/create',
    update: 'department/update-department',
    remove: 'department/delete',
  }),
  ...change('positions', {
    add: 'position/add-position',
    update: 'position/update-position',
    remove: 'position/delete-position',
  }),
};
