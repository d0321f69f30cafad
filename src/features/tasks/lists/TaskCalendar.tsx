import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { dayjs } from '@/services/dates/dayjs';
import { gotoRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { AddButtonRoom } from '@/ui/buttons/AddButton';
import { useIntl } from '@/ui/intl';
import { GroupHead } from '@/ui/lists/GroupHead';
import { PagedList } from '@/ui/lists/PagedList';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Text } from '@/ui/Text';
import { TaskRow } from '../TaskRow';
import { useLabels } from '../useLabels';
import { useTicks } from '../useTicks';
import { DueMonth } from './DueMonth';
import { toDays } from './days';
import { hasMore, type TaskGroups } from './groups';
import { toPages } from './toPages';
import type { TaskList } from './useTaskGroups';

interface Props {
  readonly list: TaskList;
  readonly empty: ReactNode;
}

/** The tasks by the day when they are due. A day is only complete once all pages are there, so they load here. */
export function TaskCalendar({ list, empty }: Props) {
  const { formatMessage } = useIntl();
  const { groups = [], failed, more } = list;
  const tick = useTicks();
  const labelsOf = useLabels();
  const [day, setDay] = useState<{ readonly key: string }>();
  const days = toDays(groups);
  const rest = groups.filter(hasMore);
  const load = (some: TaskGroups) => {
    for (const group of some) void more(group, true);
  };
  const loadRest = useEffectEvent(() => load(rest.filter(({ id }) => !failed.includes(id))));
  useEffect(() => loadRest(), [groups]);

  return (
    <>
      {failed.length > 0 && <FailedLoad isRow error={undefined} retry={() => load(rest)} />}
      {rest.length > failed.length && (
        <View style={styles.wait}>
          <ActivityIndicator color={theme.colorPrimary} />
          <Text look="note">{formatMessage(Common.loading)}</Text>
        </View>
      )}
      <PagedList
        pages={toPages(
          list,
          days.flatMap(({ rows }) => rows),
        )}
        header={<DueMonth days={days} onPressDay={key => setDay({ key })} />}
        grouping={
          days.length
            ? {
                groups: days,
                current: day,
                renderHead: ({ key }) => (
                  <GroupHead title={dayjs(key).format(formatMessage(Messages.day_heading))} />
                ),
              }
            : undefined
        }
        empty={empty}
        footer={<AddButtonRoom />}
        renderRow={task => (
          <TaskRow
            showsPriority
            task={task}
            labels={labelsOf(task)}
            onTick={() => void tick(task)}
            onPress={() => gotoRoute('TASK_DETAIL', { data: task })}
          />
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  wait: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.label,
    padding: theme.space.label,
  },
});
