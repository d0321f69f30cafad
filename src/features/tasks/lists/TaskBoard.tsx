import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/tasks';
import { holdsLists } from '@/platform/drag/Grip';
import { postRequest } from '@/services/rest/restClient';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { GreyLines } from '@/ui/states/GreyLines';
import { storeTask } from '../storeTask';
import { taskFields, toValues } from '../taskValues';
import { BoardColumn } from './BoardColumn';
import type { BoardProps } from './BoardProps';
import { createBoardDrag } from './boardDrag';
import { LiftedCard } from './LiftedCard';

/** The part of the board's width that a column takes, so that the next one shows. */
const SHARE = 0.7;
const GAP = theme.space.label;

/** The statuses of a project side by side. Cards are dragged from one to another. */
export function TaskBoard({ list, sections, onCreate }: BoardProps) {
  const { formatMessage } = useIntl();
  const { groups = [], failed, more, reload } = list;
  const [drag] = useState(createBoardDrag);
  const [width, setWidth] = useState(0);
  /** Columns are drawn once they come near. */
  const [near, setNear] = useState(3);
  const isDragging = drag.drag.useValue(Boolean);
  useEffect(() => drag.follows(groups), [drag, groups]);

  function drop(isWanted: boolean) {
    const move = drag.drop(isWanted);
    if (!move) return;
    const { task, part, body } = move;
    void storeTask(task, part, {
      shown: toValues(task),
      changes: { status_obj: part.status_obj },
      fields: taskFields,
      toValues,
      write: async () => (await postRequest('task/update-status', body)).data,
    });
  }

  function onScroll(x: number) {
    drag.layout.onScroll(x);
    setNear(Math.max(near, Math.ceil((x + 2 * width) / (width * SHARE + GAP))));
  }

  if (!list.groups) return list.error ? <FailedLoad error={list.error} retry={reload} /> : <GreyLines />;
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.board, list.isStale && styles.stale]}
    >
      <ScrollView
        horizontal
        ref={drag.layout.setBoard}
        scrollEnabled={!(holdsLists && isDragging)}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.x)}
        contentContainerStyle={styles.columns}
      >
        {width > 0 &&
          groups.map((group, at) =>
            at < near ? (
              <BoardColumn
                key={group.id}
                group={group}
                isFailed={failed.includes(group.id)}
                more={more}
                drag={drag}
                width={width * SHARE}
                onEdit={sections.offer}
                onCreate={onCreate}
                onDrop={drop}
              />
            ) : (
              <View key={group.id} style={{ width: width * SHARE }} />
            ),
          )}
        {sections.add && (
          <AppButton
            transparent
            label={`+ ${formatMessage(Messages.add_column)}`}
            onPress={sections.add}
            style={styles.add}
          />
        )}
      </ScrollView>
      <LiftedCard drag={drag} groups={groups} />
    </View>
  );
}

const styles = StyleSheet.create({
  board: { flex: 1, overflow: 'hidden', backgroundColor: theme.background },
  add: { alignSelf: 'flex-start' },
  stale: { opacity: 0.5 },
  columns: { flexGrow: 1, gap: GAP, padding: theme.space.page, paddingTop: theme.space.card },
});
