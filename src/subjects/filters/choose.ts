import { toggle } from '@/ui/lists/toggle';
import type { Reach } from '../employees/staffScope';
import { chosenOf, type FilterKind, type FilterSelection, type Item, identify } from './kinds';

/** The state of the filter screen. */
export interface Choice {
  /** The kinds that are offered. */
  readonly parents: readonly string[];
  readonly current?: string;
  readonly selection: FilterSelection;
}

/** Request types are only offered while notifications about requests are selected. */
function offer({ parents, current }: Choice, { key }: Item) {
  if (key === 'request') return parents.includes(key) ? parents : [...parents, key];
  const isOther = parents.includes('notification') && current !== 'request';
  return isOther ? parents.filter(kind => kind !== 'request') : parents;
}

/** Selects a pressed item for its kind or, with `several`, adds it to the selection or removes it. */
export function choose(choice: Choice, item: Item, kind: FilterKind, several: boolean): Choice {
  const { current, selection } = choice;
  if (!current) return choice;
  const isSame = (one: Item, other: Item) => identify(one, kind) === identify(other, kind);
  const held = Array.isArray(selection[current]) ? chosenOf(selection, current) : [];
  return {
    current,
    parents: offer(choice, item),
    selection: { ...selection, [current]: several ? toggle(held, item, isSame) : item },
  };
}

const idsOf = (selection: FilterSelection, kind: string) =>
  chosenOf(selection, kind).map(({ id }) => String(id));

/** A region leaves only its branches, a branch only its own departments and those of all branches. */
export function fits(kind: string, item: Item, selection: FilterSelection, reach: Reach) {
  if (reach[kind]?.includes(String(item.id)) === false) return false;
  if (kind === 'branch') {
    const regions = idsOf(selection, 'region');
    return !regions.length || regions.includes(String((item.region as Item | undefined)?.id));
  }
  if (kind !== 'department') return true;
  const chosen = idsOf(selection, 'branch');
  const branches = chosen.length ? chosen : reach.branch;
  const served = item.branch_ids as readonly unknown[] | undefined;
  return !branches || !served?.length || served.some(id => branches.includes(String(id)));
}

/** Without the branches and departments that are no longer listed beside the region or branch: nobody can untick them. */
export function dropUnlisted(selection: FilterSelection): FilterSelection {
  const left = { ...selection };
  for (const kind of ['branch', 'department']) {
    const listed = chosenOf(left, kind).filter(item => fits(kind, item, left, {}));
    if (left[kind]) left[kind] = Array.isArray(left[kind]) ? listed : listed[0];
  }
  return left;
}
