import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/lists';
import { Messages as Tabs } from '@/messages/tabs';
import type { Query } from '@/records/usePages';
import type { Path } from '@/services/rest/endpoints';
import type { Id } from '@/state';

/** An item that can be selected: a record of the service, or one that the caller supplies. */
export interface Item {
  readonly id?: Id | null;
  readonly key?: string;
  readonly [field: string]: unknown;
}

/** A criterion by which a list can be filtered. */
export interface FilterKind {
  readonly name: MessageEntry;
  /** Where to load the rows. Without it they are those of `data`. */
  readonly api?: Path;
  readonly data?: readonly Item[];
  readonly params?: Query;
  readonly notPaging?: boolean;
  readonly isSearch?: boolean;
  /** The fields that hold a row's name and its key. */
  readonly indexLabel?: string;
  readonly indexValue?: string;
  /** Converts the `data` of a reply into rows. */
  standizeResponse?(data: unknown): readonly Item[];
}
export type FilterKinds = Readonly<Record<string, FilterKind>>;

/** By kind: the selected item, or a list if several can be selected. */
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

export const chosenIds = (selection: FilterSelection, kind: string) =>
  chosenOf(selection, kind).flatMap(({ id }) => id ?? []);

/** What is chosen, in words: "Quận 1, Quận 7". What people see anyway has no name. */
export const namesOf = (selection: FilterSelection) =>
  Object.keys(selection)
    .flatMap(kind => chosenOf(selection, kind))
    .flatMap(({ name, label }) => name ?? label ?? [])
    .join(', ');
