import type { ReactNode } from 'react';
import { registerScreen } from '@/platform/navigation';
import type { Id, NotificationData } from '@/state';
import { selectors } from '@/state';
import type { Right } from '../session/privilegeKeys';
import { isUserManager, leadsOthers } from '../session/roles';
import { getStore } from '../store';
import type { ScreenId, ScreenProps } from '.';

type Screen<P> = (props: P & { readonly componentId: string }) => ReactNode;
type Load<P> = () => Promise<{ readonly default: Screen<P> }>;

interface Entry<P> {
  readonly load: Load<P>;
  /** Props that are always the same, for a component that several screens share. */
  readonly fixed?: object;
  /**
   * Lets notifications open the screen. It gets only the props made here: what a notification holds comes from
   * outside. Undefined if something is missing.
   */
  readonly read?: (data: Readonly<Record<string, unknown>>) => P | undefined;
  /** What the menus that lead here ask for. Without it, notifications don't open the screen either. */
  readonly right?: Right;
}

/** The screens of an area. */
export type ScreenTable = {
  readonly [K in ScreenId]?: Load<ScreenProps[K]> | Entry<ScreenProps[K]>;
};

/** For screens on which people decide about others: a notification may reach somebody who doesn't. */
export const forLeaders = () =>
  leadsOthers(selectors.getUserOrganization(getStore().getState())) ? {} : undefined;

/** The same for what only managers of the whole company do. */
export const forManagers = () =>
  isUserManager(selectors.getUserOrganization(getStore().getState())) ? {} : undefined;

/** What `ask` and others show above all screens. */
export type OverlayTable = Readonly<
  Record<string, () => Promise<{ readonly default: (props: never) => ReactNode }>>
>;

/** Keeps the members of a union apart. */
type Without<P, K extends PropertyKey> = P extends unknown ? Omit<P, K> : never;

/** One component for several screens, told apart by the props that are fixed here. */
export const withProps = <P extends object, K extends keyof P>(load: Load<P>, fixed: Pick<P, K>) => ({
  load: load as unknown as Load<Without<P, K | 'componentId'>>,
  fixed,
});

/** Reads the record that a notification is about, for screens that load it by its `id`. */
export const readId = ({ id }: Readonly<Record<string, unknown>>): { readonly id: Id } | undefined =>
  (typeof id === 'string' && id) || typeof id === 'number' ? { id } : undefined;

type AnyEntry = Load<object> | Entry<object>;
const readers = new Map<string, Pick<Entry<object>, 'read' | 'right'>>();

export function registerScreens(table: ScreenTable) {
  for (const [id, entry] of Object.entries(table) as [ScreenId, AnyEntry][]) {
    const { load, fixed, ...outside } = typeof entry === 'function' ? { load: entry } : entry;
    registerScreen(id, load, fixed);
    readers.set(id, outside);
  }
}

export function registerOverlays(table: OverlayTable) {
  for (const [name, load] of Object.entries(table)) registerScreen(name, load as Load<object>);
}

/** Whether the user has the right that the menus ask for which lead to this screen. */
export function mayOpen(id: string) {
  const right = readers.get(id)?.right;
  return !right || Boolean(selectors.getPrivilege(getStore().getState())?.keys?.[right]);
}

/** The props for a screen that a notification names; undefined if it can't be opened from outside. */
export const readNotification = (id: string, data: NotificationData['data'] = {}) =>
  readers.get(id)?.read?.(data);
