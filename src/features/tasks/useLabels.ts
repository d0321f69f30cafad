import { useSelector } from 'react-redux';
import { selectors } from '@/state';
import { isSameId } from '@/state/rows';
import type { Task } from './props';

/** Looks up a task's labels, as they are called now, among those of its project. Others don't show. */
export function useLabels() {
  const all = useSelector(selectors.getListLabels);
  return ({ labels = [], bundle_id }: Task) => {
    const known = all?.[bundle_id || 'private'] ?? all?.private ?? [];
    return labels.flatMap(({ id }) => known.find(label => isSameId(label.id, id)) ?? []);
  };
}
