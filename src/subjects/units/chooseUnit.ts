/*
 * Opens the list screen for a kind of unit to ask for one or several of them. The callback from
 * `askOnScreen` travels in the route's parameters as `onItemSelect`, beside the current selection
 * and the query.
 */
import type { Query } from '@/records/usePages';
import { gotoRoute } from '@/services/navigation';
import { askOnScreen } from '@/services/notices/ask';
import type { Unit } from '@/state';

/** The screens that list what the company is made of. */
export const unitScreens = {
  region: 'FILTER_REGION',
  branch: 'FILTER_BRANCH',
  department: 'FILTER_DEPARTMENT',
  position: 'FILTER_POSITION',
} as const;
/**
 * A kind added above joins this type by itself, and then needs a label under the same key for
 * `FormUnit`.
 */
export type UnitKind = keyof typeof unitScreens;

export const chooseUnit = (kind: UnitKind, selectedItem?: Partial<Unit>, params?: Query) =>
  askOnScreen<Unit>(onItemSelect => gotoRoute(unitScreens[kind], { selectedItem, params, onItemSelect }));

export const chooseUnits = (kind: UnitKind, selectedItems: readonly Unit[], params?: Query) =>
  askOnScreen<readonly Unit[]>(onItemSelect =>
    gotoRoute(unitScreens[kind], { multi: true, selectedItems, params, onItemSelect }),
  );
