import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/lists';
import { Messages as Tabs } from '@/messages/tabs';
import type { Id } from '@/state';
import type { Query } from '../lists/usePages';

/** What can be chosen of a kind: a record of the service, or one of the caller's own. */
export interface Item {
  readonly id?: Id | null;
  readonly key?: string;
  readonly [field: string]: unknown;
}

/** One thing by which a list is narrowed. */
export interface FilterKind {
  readonly name: MessageEntry;
  /** Below the REST base URL; a kind without one has fixed rows. */
  readonly api?: string;
  readonly data?: readonly Item[];
  readonly params?: Query;
  readonly notPaging?: boolean;
  readonly isSearch?: boolean;
  /** The fields that name a row and tell it apart. */
  readonly indexLabel?: string;
  readonly indexValue?: string;
  /** Makes the rows of a reply's `data`. */
  standizeResponse?(data: unknown): readonly Item[];
}
export type FilterKinds = Readonly<Record<string, FilterKind>>;

/** By kind: the chosen item, or the list of them where several may be chosen. */
export type FilterSelection = Readonly<Record<string, Item | readonly Item[] | undefined>>;

const whole = { params: { is_all: 1 } };
const requestType: FilterKind = {
  name: Messages.request_type,
  api: 'request/list-request-types',
  notPaging: true,
  indexLabel: 'label',
  indexValue: 'value',
};

export const builtIn: FilterKinds = {
  region: { name: Messages.region, api: 'region/list', ...whole },
  branch: { name: Messages.branch, api: 'branch/list', ...whole },
  department: { name: Messages.department, api: 'department/list', ...whole },
  employee: { name: Tabs.employee, api: 'employee/list', isSearch: true },
  request_type: requestType,
  request: requestType,
  position: { name: Messages.position, api: 'position/list-position-v2' },
};

export const identify = (item: Item | undefined, { indexValue = 'id' }: FilterKind) =>
  String(item?.[indexValue] ?? '');

export const chosenOf = (selection: FilterSelection, kind: string): readonly Item[] => {
  const held = selection[kind];
  if (Array.isArray(held)) return held;
  return held ? [held as Item] : [];
};
