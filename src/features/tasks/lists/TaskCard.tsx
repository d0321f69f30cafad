import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/Text';
import type { Task } from '../props';
import { StatusBox } from '../StatusBox';
import { titled } from '../titled';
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
        {task.labels.map(({ id, name, color }) => (
          <View key={id} accessible aria-label={name} style={[styles.label, { backgroundColor: color }]} />
        ))}
      </View>
    )}
    <View>
      <View style={styles.box}>
        <StatusBox task={task} onPress={onTick} />
      </View>
      {grip(
        <Pressable onPress={onPress} style={styles.main}>
          <Text color="secondary" numberOfLines={3} style={styles.title}>
            {titled(task.title)}
          </Text>
          <CardFacts task={task} />
        </Pressable>,
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: theme.radius, backgroundColor: theme.white },
  lifted: {
    boxShadow: `0 0 0 2px ${theme.colorPrimary}, ${theme.raised}`,
    transform: [{ rotate: '2deg' }],
  },
  // Beside the title, and above what can be dragged.
  box: { position: 'absolute', zIndex: 1 },
  main: { gap: theme.space.label, padding: theme.space.card },
  title: { marginLeft: theme.touch - theme.space.card },
  labels: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: theme.space.tight,
    paddingTop: theme.space.card,
    paddingHorizontal: theme.space.card,
  },
  label: { width: 32, height: 6, borderRadius: 3 },
});
