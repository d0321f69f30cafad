import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { IconPlus } from '@/icons/signs';
import { Messages } from '@/messages/tasks';
import { Grip, holdsLists } from '@/platform/drag/Grip';
import { gotoRoute } from '@/services/navigation';
import { isSameId } from '@/state/rows';
import { theme } from '@/theme';
import { AddButtonRoom } from '@/ui/buttons/AddButton';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { LongList } from '@/ui/lists/LongList';
import { Text } from '@/ui/Text';
import type { Task } from '../props';
import { titled } from '../titled';
import { useTicks } from '../useTicks';
import { BoardSlot } from './BoardSlot';
import type { BoardDrag, Drag } from './boardDrag';
import { GroupEnd } from './GroupEnd';
import { GroupMenu } from './GroupMenu';
import type { TaskGroup } from './groups';
import { TaskCard } from './TaskCard';
import type { TaskList } from './useTaskGroups';

interface Props {
  readonly group: TaskGroup;
  readonly isFailed: boolean;
  readonly more: TaskList['more'];
  readonly drag: BoardDrag;
  readonly width: number;
  readonly onEdit?: (group: TaskGroup) => unknown;
  readonly onCreate?: (group: TaskGroup) => void;
  readonly onDrop: (isWanted: boolean) => void;
}

/** A status with its tasks. It gets no more than it needs, so that only changed columns are drawn again. */
export function BoardColumn({ group, drag, width, onEdit, onCreate, onDrop, ...list }: Props) {
  const { formatMessage } = useIntl();
  const { id, name, color, items } = group;
  const { isFailed, more } = list;
  const tick = useTicks();
  const isDragging = drag.drag.useValue(Boolean);
  const isOver = drag.drag.useValue(now => isSameId(now?.over.column, id));
  const frame = useRef<ViewInstance>(null);
  const cards = useRef<FlashListRef<Task>>(null);
  useEffect(() => {
    if (!frame.current) return;
    drag.layout.setColumn(id, { frame: frame.current, list: cards });
    return () => drag.layout.setColumn(id, undefined);
  }, [drag, id]);

  function shiftOf(task: Task, { task: lifted, over, room }: Drag) {
    const from = items.findIndex(one => isSameId(one.id, lifted.id));
    const at = items.indexOf(task);
    const isBelow = from >= 0 && at > from;
    const makesWay = isSameId(over.column, id) && (isBelow ? at - 1 : at) >= over.at;
    return (makesWay ? room : 0) - (isBelow ? room : 0);
  }

  return (
    <View
      style={[
        styles.column,
        isOver && styles.over,
        { width, borderColor: color || theme.colorSecondaryLight },
      ]}
    >
      <View style={styles.head}>
        <Text role="heading" bold color="secondary" numberOfLines={2} style={styles.name}>
          {titled(name)}
        </Text>
        <GroupMenu group={group} onEdit={onEdit} />
      </View>
      {onCreate && (
        <Pressable
          aria-label={`${formatMessage(Messages.create_task)}: ${name ?? ''}`}
          onPress={() => onCreate(group)}
          style={styles.add}
        >
          <IconPlus color={theme.colorPrimary} />
        </Pressable>
      )}
      <View ref={frame} style={styles.cards}>
        <LongList
          ref={cards}
          rows={items}
          keyOf={task => String(task.id)}
          scrollEnabled={!(holdsLists && isDragging)}
          renderRow={task => (
            <>
              <BoardSlot task={task} drag={drag} shiftOf={now => shiftOf(task, now)}>
                <TaskCard
                  task={task}
                  onTick={() => void tick(task)}
                  onPress={() => !drag.drag.get() && gotoRoute('TASK_DETAIL', { data: task })}
                  grip={content => (
                    <Grip
                      hint={formatMessage(Messages.card_keys)}
                      onLift={at => drag.lift(task, id, at)}
                      onMove={drag.move}
                      onStep={drag.step}
                      onDrop={onDrop}
                    >
                      {content}
                    </Grip>
                  )}
                />
              </BoardSlot>
              {task === items.at(-1) && <GroupEnd group={group} isFailed={isFailed} more={more} />}
            </>
          )}
          // A card that is dropped last needs room too.
          footer={<AddButtonRoom />}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    paddingHorizontal: theme.space.label,
    borderTopWidth: 4,
    borderRadius: theme.radius,
    backgroundColor: theme.colorNeutral10,
  },
  over: { backgroundColor: theme.colorPrimary20 },
  head: {
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: theme.space.label,
  },
  name: { flex: 1 },
  add: {
    height: theme.touch,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: theme.space.label,
    borderRadius: theme.radius,
    backgroundColor: theme.background,
  },
  cards: { flex: 1 },
});
