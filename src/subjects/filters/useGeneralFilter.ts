import { useState } from 'react';
import { useSelector } from 'react-redux';
import { back } from '@/services/navigation';
import { isUserBranch, isUserEmployee } from '@/services/session/roles';
import { type Organization, selectors } from '@/state';
import { type Choice, choose, dropUnlisted } from './choose';
import { builtIn, type FilterKinds, type FilterSelection, type Item } from './kinds';

export interface GeneralFilterProps {
  /** The kinds to offer, in this order; all of them if it is empty. */
  readonly parents?: readonly string[];
  /** The caller's own kinds, which override built-in ones. */
  readonly customData?: FilterKinds;
  /** The kinds of which several items can be selected. */
  readonly multiSelect?: Readonly<Record<string, unknown>>;
  readonly selectedData?: FilterSelection;
  /** The kinds that are still offered after the selection was cleared. */
  readonly default_parent?: readonly string[];
  /** Passed along by lists of employees. Neither of the two changes which kinds are offered. */
  readonly is_only_branch?: unknown;
  readonly showPositionFilterOnly?: unknown;
  /** The filter closes after this call. */
  onFilter?(selection: FilterSelection): void;
}

/** Users who see only one region or branch have nothing to choose there. */
function hiddenFrom(organization?: Organization): readonly string[] {
  if (!organization) return [];
  if (isUserEmployee(organization)) return ['region', 'branch'];
  return isUserBranch(organization) ? ['region'] : [];
}

export function useGeneralFilter(props: GeneralFilterProps, componentId: string) {
  const hidden = hiddenFrom(useSelector(selectors.getUserOrganization));
  const kinds = { ...builtIn, ...props.customData };
  const allow = (keys: readonly string[]) => keys.filter(key => kinds[key] && !hidden.includes(key));
  const [choice, setChoice] = useState<Choice>(() => {
    const parents = allow(props.parents?.length ? props.parents : Object.keys(kinds));
    return { parents, current: parents[0], selection: props.selectedData ?? {} };
  });
  const applied = dropUnlisted(choice.selection);
  const isSeveral = (key: string) => Boolean(props.multiSelect?.[key]);

  return {
    ...choice,
    /** What "Apply" sends. */
    applied,
    kinds,
    isSeveral,
    onSelectParent: (current: string) => setChoice({ ...choice, current }),
    onSelectItem(item: Item) {
      const kind = kinds[choice.current ?? ''];
      if (kind) setChoice(choose(choice, item, kind, isSeveral(choice.current ?? '')));
    },
    clear() {
      const parents = props.default_parent?.length ? allow(props.default_parent) : choice.parents;
      const current = props.default_parent?.length ? choice.parents[0] : choice.current;
      setChoice({ parents, current, selection: {} });
    },
    apply() {
      props.onFilter?.(applied);
      back(componentId);
    },
  };
}
