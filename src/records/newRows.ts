import { type Path, type QueryOf, type ReplyOf, type RowOf, uncheckedPath } from '@/services/rest/endpoints';
import type { Query } from '@/services/rest/query';
import { getRequest, type PagedList, readPage } from '@/services/rest/restClient';
import { isTold, isWithoutNetwork } from '@/services/rest/restError';
import type { Id } from '@/state';

type Known<Row> = [Row] extends [never] ? false : [Row] extends [{ readonly id: Id }] ? true : false;
/** The records of a list, also if they come in groups. */
type Listed<Reply, Row = RowOf<Reply>> = Known<RowOf<Row>> extends true ? RowOf<Row> : Row;

/** The list in which a new record appears. */
export interface Place<L extends Path> {
  readonly path: L;
  readonly query?: QueryOf<L>;
  /** Finds the record in a long list, but depends on what was filled in. */
  readonly search?: QueryOf<L>;
  /** Where the record may have moved by the next try, as changes to the query. */
  readonly later?: readonly QueryOf<L>[];
  /** Finds the rows in an answer that is no simple list. */
  toRows?(data: NonNullable<ReplyOf<'GET', L>>): readonly Row[];
  /**
   * Whether a row is what was sent. It has to be the same in all by which people tell such records apart: others add to
   * the same list. Without this nobody can know, and people are asked about all that is new.
   */
  isSent?(row: Listed<ReplyOf<'GET', L>>): boolean;
  /** Whether others may have entered the same with this row. It would be paid twice, so people are asked first. */
  isAlike?(row: Listed<ReplyOf<'GET', L>>): boolean;
  /** What people call a row that has neither a name nor a title. */
  nameOf?(row: Listed<ReplyOf<'GET', L>>): string;
  /** What a screen shows of the list already. It then needn't be read before something is sent. */
  readonly shown?: readonly { readonly id?: Id }[];
  /** Nothing is sent that couldn't be found again, nor a second time while whoever pays may still be at it. */
  readonly isMoney?: boolean;
}

export interface Row {
  readonly id?: Id;
  readonly name?: string;
  readonly title?: string;
}

const rowsOf = (data: unknown) => readPage(data as readonly Row[] | undefined).items.filter(Boolean);

/** For a list of lists: those of the days, or of the states. */
export const rowsOfGroups = (data: unknown) => rowsOf(data).flatMap(rowsOf);

/** Most lists begin with what is new, and some end with it. Undefined if the service doesn't tell. */
async function read({
  path,
  query,
  search,
  later = [],
  toRows = rowsOf,
  isMoney,
}: Place<Path>): Promise<readonly Row[] | undefined> {
  const options = { quiet: true, areListsIndexed: true };
  async function loadEnds(change?: object) {
    const load = async (page: number) => {
      const asked = { ...query, ...search, ...change, page } as Query;
      return (await getRequest(uncheckedPath<Partial<PagedList<Row>>>(path), asked, options)).data;
    };
    // Whoever has never asked for money may get no list at all.
    const first = (await load(1)) ?? (isMoney ? {} : undefined);
    const last = Number(first?.meta?.total_pages ?? 1);
    return first && [first, last > 1 ? await load(last) : undefined];
  }
  try {
    const lists = await Promise.all([undefined, ...later].map(loadEnds));
    if (lists.every(Boolean)) return lists.flat().flatMap(page => (page ? toRows(page) : []));
  } catch (error) {
    // Without a network or a session, nothing else would arrive either.
    if (isMoney || isTold(error) || isWithoutNetwork(error)) throw error;
  }
}

/** The highest id that is there now. Rows move up from pages that weren't read, so an unknown id isn't enough. */
export async function readLatest(place?: Place<Path>) {
  const rows = place && (place.shown ?? (await read(place)));
  return rows && Math.max(0, ...rows.map(({ id }) => Number(id) || 0));
}

export interface Noted {
  readonly place?: Place<Path>;
  /** The highest id that was there. Undefined if the service hasn't told. */
  readonly latest?: number;
}

/**
 * What has come since. If nobody knows what was there before, the newest row that looks like what was sent: it may be
 * older. Undefined if the service doesn't tell.
 */
export async function findNew({ place, latest }: Noted) {
  if (!place || (latest === undefined && !place.isSent)) return;
  const rows = await read(place);
  if (latest !== undefined) return rows?.filter(({ id }) => Number(id) > latest);
  const alike = rows?.filter(row => place.isSent?.(row)) ?? [];
  const newest = Math.max(...alike.map(({ id }) => Number(id)));
  return alike.length ? alike.filter(({ id }) => Number(id) === newest) : undefined;
}
