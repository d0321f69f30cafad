/*
 * Reads the modules in the `routes` folder once, at loading, and merges their tables into a single
 * lookup from a call to its handler. Each handler is wrapped under a key that tells whether it is
 * foreign, open or for signed-in members.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { mergeTables } from '../../src/platform/mergeTables';
import { pageOf } from './pages';
import type { Area, Call, ForeignRoute, Route } from './route';

/**
 * The `never` keys let callers read any of the three without narrowing first.
 */
type Found =
  | { readonly foreign: ForeignRoute; readonly open?: never; readonly signedIn?: never }
  | { readonly foreign?: never; readonly open: Route<Call>; readonly signedIn?: never }
  | { readonly foreign?: never; readonly open?: never; readonly signedIn: Route };

const mark = <T>(table: object = {}, toFound: (route: T) => Found) =>
  Object.fromEntries(Object.entries(table).map(([name, route]) => [name, toFound(route)]));

const areas = readdirSync(join(__dirname, 'routes')).map((file): Area => require(`./routes/${file}`));

const elements = mergeTables(areas.map(area => area.elements ?? {}));
const shared: Area = {
  routes: {
    'GET element/list': ({ query }) => {
      const rows = elements[query.type ?? ''] ?? [];
      return query.page ? pageOf(rows, query) : rows;
    },
  },
};

const found = mergeTables(
  [shared, ...areas].flatMap(({ routes, openRoutes, foreignRoutes }) => [
    mark<Route>(routes, signedIn => ({ signedIn })),
    mark<Route<Call>>(openRoutes, open => ({ open })),
    mark<ForeignRoute>(foreignRoutes, foreign => ({ foreign })),
  ]),
);

/**
 * An exact name wins over a pattern. Otherwise the last segment is replaced, so 'GET shift/12' is
 * looked up as 'GET shift/:id'.
 */
export const findRoute = (call: string): Found | undefined =>
  found[call] ?? found[call.replace(/[^/]+(?=\/?$)/, ':id')];
