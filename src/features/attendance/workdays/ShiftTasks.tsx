import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/workDays';
import { textOf } from '@/services/words/textOf';
import type { WorkDayShift } from '@/state';
import { theme } from '@/theme';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { Section } from '@/ui/Section';
import { Text } from '@/ui/Text';
import { formatTaskHours } from '../countedTimes';

export function ShiftTasks({ shift }: { readonly shift: WorkDayShift }) {
  const { formatMessage } = useIntl();
  const tasks = shift.tasks?.detail ?? [];
  if (!tasks.length) return null;
  return (
    <Section title={formatMessage(Messages.timesheet_task_list)}>
      <Card>
        {tasks.map((task, at) => (
          <View key={at}>
            <View style={styles.line}>
              <Text color="secondary" style={styles.name}>
                {task.task_name}
              </Text>
              <Text look="note" color="neutral80">
                {formatTaskHours(task, shift)}
              </Text>
            </View>
            {task.description ? <Text look="note">{textOf(task.description)}</Text> : null}
          </View>
        ))}
      </Card>
    </Section>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: theme.space.card },
  name: { flex: 1 },
});
