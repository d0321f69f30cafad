import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/tasks';
import type { Point } from '@/platform/drag/Grip';
import { isSameId } from '@/state/rows';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { BoardDrag } from './boardDrag';
import { withoutCard } from './boardDrop';
import type { TaskGroups } from './groups';
import { TaskCard } from './TaskCard';

interface Props {
  readonly drag: BoardDrag;
  readonly groups: TaskGroups;
}

const nothing = () => {};
const at = ({ x, y }: Point) => ({ transform: [{ translateX: x }, { translateY: y }] });

/** The card below the finger. Screen readers hear where it would lie. */
export function LiftedCard({ drag, groups }: Props) {
  const { formatMessage } = useIntl();
  const now = drag.drag.useValue(held => held);
  const corner = drag.corner.useValue(held => held);
  const gap = drag.gap.useValue(held => held);
  const group = groups.find(({ id }) => isSameId(id, now?.over.column));
  if (!now || !group) return null;
  const { task, over, width, room } = now;
  const place = {
    title: task.title ?? '',
    column: group.name ?? '',
    at: over.at + 1,
    count: withoutCard(group, task).length + 1,
  };
  return (
    <>
      <Text aria-live="polite" style={styles.spoken}>
        {formatMessage(Messages.card_place, place)}
      </Text>
      <View style={[styles.card, styles.gap, { width, height: room - theme.space.label }, at(gap)]} />
      <View aria-hidden style={[styles.card, { width }, at(corner)]}>
        <TaskCard isLifted task={task} onTick={nothing} onPress={nothing} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
  gap: {
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: theme.colorPrimary,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  spoken: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: theme.white },
});
