import type { ReactNode } from 'react';
import { Messages } from '@/messages/tasks';
import { gotoRoute } from '@/services/navigation';
import { AddButtonRoom } from '@/ui/buttons/AddButton';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { GroupHead } from '@/ui/lists/GroupHead';
import type { useFolds } from '@/ui/lists/groups';
import { PagedList } from '@/ui/lists/PagedList';
import type { Task } from '../props';
import { TaskRow } from '../TaskRow';
import { titled } from '../titled';
import { useLabels } from '../useLabels';
import { useTicks } from '../useTicks';
import type { BoardProps } from './BoardProps';
import { GroupEnd } from './GroupEnd';
import { GroupMenu } from './GroupMenu';
import { toPages } from './toPages';

interface Props extends Omit<BoardProps, 'onCreate'> {
  readonly folds: ReturnType<typeof useFolds<Task>>;
  readonly empty: ReactNode;
}

/** All groups below each other. They can be folded, and each loads its further pages as one scrolls. */
export function GroupedTasks({ list, sections, folds, empty }: Props) {
  const { formatMessage } = useIntl();
  const { groups = [], failed, more } = list;
  const tick = useTicks();
  const labelsOf = useLabels();
  const ends = new Map(groups.map(group => [group.items.at(-1)?.id, group]));
  const hasTasks = groups.some(({ items }) => items.length > 0);

  // The user's own sections say nothing without tasks; the statuses of a project can be changed.
  const showsGroups = hasTasks || groups.some(({ is_section }) => !is_section);

  const addSection = sections.add && (
    <AppButton transparent label={formatMessage(Messages.add_section)} onPress={sections.add} />
  );
  return (
    <PagedList
      pages={toPages(list, hasTasks ? groups.flatMap(({ items }) => items) : [])}
      grouping={
        showsGroups
          ? {
              groups: folds.groups,
              renderHead({ key }) {
                const group = groups.find(({ id }) => String(id) === key);
                return (
                  <GroupHead
                    title={titled(group?.name)}
                    mark={group?.color}
                    isOpen={folds.isOpen(key)}
                    onPress={() => folds.toggle(key)}
                    right={group && <GroupMenu group={group} onEdit={sections.offer} />}
                  />
                );
              },
            }
          : undefined
      }
      empty={
        <>
          {empty}
          {addSection}
        </>
      }
      footer={
        <>
          {addSection}
          <AddButtonRoom />
        </>
      }
      renderRow={task => {
        const group = ends.get(task.id);
        return (
          <>
            <TaskRow
              task={task}
              labels={labelsOf(task)}
              onTick={() => void tick(task)}
              onPress={() => gotoRoute('TASK_DETAIL', { data: task })}
            />
            {group && <GroupEnd group={group} isFailed={failed.includes(group.id)} more={more} />}
          </>
        );
      }}
    />
  );
}
