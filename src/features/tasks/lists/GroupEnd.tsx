import { FailedLoad } from '@/ui/states/FailedLoad';
import { hasMore, nextPage, type TaskGroup } from './groups';
import { NextPage } from './NextPage';
import type { TaskList } from './useTaskGroups';

interface Props {
  readonly group: TaskGroup;
  readonly list: TaskList;
}

/** Stands below the last loaded task of a group. */
export function GroupEnd({ group, list: { failed, more } }: Props) {
  if (!hasMore(group)) return null;
  const load = () => void more(group);
  if (failed.includes(group.id)) return <FailedLoad isRow error={undefined} retry={load} />;
  return <NextPage key={`${group.id} ${nextPage(group)} ${group.items.length}`} load={load} />;
}
