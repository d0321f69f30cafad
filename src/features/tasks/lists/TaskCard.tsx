import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/Text';
import type { Task } from '../props';
import { StatusBox } from '../StatusBox';
import { CardFacts } from './CardFacts';

interface Props {
  readonly task: Task;
  readonly onTick: () => void;
  readonly onPress: () => void;
  /** Makes the card a thing that can be dragged. */
  readonly grip?: (content: ReactElement) => ReactNode;
  readonly isLifted?: boolean;
}

/** A task on the board. */
export const TaskCard = ({ task, onTick, onPress, grip = content => content, isLifted }: Props) => (
  <View style={[styles.card, isLifted && styles.lifted]}>
    {task.labels && task.labels.length > 0 && (
      <View style={styles.labels}>
        {task.labels.map(({ id, color }) => (
          <View key={id} style={[styles.label, { backgroundColor: color }]} />
        ))}
      </View>
    )}
    <View style={styles.row}>
      <StatusBox task={task} onPress={onTick} />
      {grip(
        <Pressable onPress={onPress} style={styles.main}>
          <Text color="secondary">{task.title}</Text>
          <CardFacts task={task} />
        </Pressable>,
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: theme.radius, backgroundColor: theme.white },
  lifted: { boxShadow: theme.raised },
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingRight: theme.space.card },
  main: { flex: 1, gap: theme.space.label, paddingVertical: theme.space.card },
  labels: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: theme.space.tight,
    paddingTop: theme.space.card,
    paddingHorizontal: theme.space.card,
  },
  label: { width: 32, height: 6, borderRadius: 3 },
});
