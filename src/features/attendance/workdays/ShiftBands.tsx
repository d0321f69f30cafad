import { StyleSheet, View } from 'react-native';
import { IconBriefcase } from '@/icons/attendance';
import type { ShiftTask, WorkDayShift } from '@/state';
import { type TextColor, theme } from '@/theme';
import { isDarkColor } from '@/theme/isDarkColor';
import { Text } from '@/ui/Text';
import { formatTaskHours } from '../countedTimes';

/** A colour that somebody has chosen for a project or a task, and a text that can be read on it. */
function colorsOn(chosen?: string) {
  const color = chosen || theme.colorNeutral10;
  const text: TextColor = isDarkColor(color) ? 'white' : 'secondary';
  return { ground: { backgroundColor: color }, text };
}

interface BandProps {
  readonly name?: string;
  readonly color?: string;
}

/** A project in which the shift is worked. */
export function Band({ name, color }: BandProps) {
  const { ground, text } = colorsOn(color);
  const stroke = text === 'white' ? theme.white : theme.colorSecondary;
  return (
    <View style={[styles.band, ground]}>
      <IconBriefcase width={16} height={16} color={stroke} />
      <Text look="note" color={text} numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </View>
  );
}

interface TaskProps {
  readonly task: ShiftTask;
  readonly shift: WorkDayShift;
}

/** A task that is planned within the shift. */
export function TaskBand({ task, shift }: TaskProps) {
  const { ground, text } = colorsOn(task.color);
  return (
    <View style={[styles.band, ground]}>
      <Text look="note" color={text} numberOfLines={1} style={styles.name}>
        {task.task_name}
      </Text>
      <Text look="note" color={text}>
        {formatTaskHours(task, shift)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.label,
    paddingHorizontal: theme.space.card,
    paddingVertical: theme.space.tight,
    borderRadius: theme.radiusSmall,
  },
  name: { flex: 1 },
});
