import type { TaskGroup } from './groups';
import type { useSections } from './useSections';
import type { TaskList } from './useTaskGroups';

export interface BoardProps {
  readonly list: TaskList;
  readonly sections: ReturnType<typeof useSections>;
  /** Creates a task in a group, if the user may. */
  readonly onCreate?: (group: TaskGroup) => void;
}
