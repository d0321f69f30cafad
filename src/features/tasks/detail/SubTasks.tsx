/*
 * Lists the parts of a task with their labels and tick boxes, and offers to add another one. The
 * rows come from open.parts and pass through preview before they are drawn, so a row can differ
 * from what was loaded. If loading fails, the retry row stands below whatever rows there are, and
 * adding stays possible.
 */
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/tasks';
import { gotoRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { Section } from '@/ui/Section';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { usePreview } from '../changes';
import { TaskRow } from '../TaskRow';
import { useLabels } from '../useLabels';
import { useTicks } from '../useTicks';
import { FactCard } from './Guarded';
import type { OpenTask } from './useTask';

/** The parts of a task, which are tasks themselves. */
export function SubTasks({ open: { task, parts, rights } }: { readonly open: OpenTask }) {
  const { formatMessage } = useIntl();
  const { rows, failure, retry } = parts;
  const tick = useTicks();
  const preview = usePreview();
  const labelsOf = useLabels();
  // A failure alone keeps the section, or there would be no place to retry from. The check stands
  // after the hooks, which React needs in the same order on each render.
  if (!rows.length && !failure && !rights.mayDivide) return null;

  // The new task starts in the project of its parent. With bundle_id 7 but no bundle_obj it gets
  // an object with just the id 7; without a bundle_id it gets no project.
  const add = () =>
    gotoRoute('NEW_TASK', {
      parent: task,
      bundle: task.bundle_id ? (task.bundle_obj ?? { id: task.bundle_id }) : undefined,
    });

  return (
    <Section title={formatMessage(Messages.subtasks)}>
      <FactCard>
        {rows.length > 0 && (
          <View style={styles.rows}>
            {rows.map(row => {
              // The tick starts from this previewed state, the one the user sees, while a press on
              // the row opens the loaded one.
              const shown = preview(row);
              // The parent is taken off only for drawing and for the labels; the tick still gets
              // it.
              const { parent_obj, ...part } = shown;
              return (
                <TaskRow
                  isStruckOut
                  key={part.id}
                  task={part}
                  labels={labelsOf(part)}
                  // Only the service knows who may tick a part.
                  onTick={() => void tick({ ...shown, permission: undefined })}
                  onPress={() => gotoRoute('TASK_DETAIL', { data: row })}
                />
              );
            })}
          </View>
        )}
        {failure && <FailedLoad isRow error={failure.error} retry={retry} />}
        {rights.mayDivide && (
          <AppButton transparent label={formatMessage(Messages.placeholder_subtasks)} onPress={add} />
        )}
      </FactCard>
    </Section>
  );
}

// Rows have margins of their own.
const styles = StyleSheet.create({ rows: { marginHorizontal: -theme.space.page } });
