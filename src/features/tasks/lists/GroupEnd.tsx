import { FailedLoad } from '@/ui/states/FailedLoad';
import { hasMore, nextPage, type TaskGroup } from './groups';
import { NextPage } from './NextPage';

interface Props {
  readonly group: TaskGroup;
  /** Its next page could not be loaded. */
  readonly isFailed: boolean;
  readonly more: (group: TaskGroup) => Promise<void>;
}

/** Stands below the last loaded task of a group. */
export function GroupEnd({ group, isFailed, more }: Props) {
  if (!hasMore(group)) return null;
  const load = () => void more(group);
  if (isFailed) return <FailedLoad isRow error={undefined} retry={load} />;
  return <NextPage key={`${group.id} ${nextPage(group)} ${group.items.length}`} load={load} />;
}
