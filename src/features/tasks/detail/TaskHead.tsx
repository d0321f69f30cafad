/*
 * Draws the head card of an open task: the title, the assignees and the due date, with the parent
 * task above them if it has a title. The task in `open` supplies what is shown, and its rights
 * decide whether the title and the due date can be changed. The title is edited on a separate text
 * screen, the due date through the function that useDueDate returns.
 */
import { IconTaskRepeat } from '@/icons/tasks';
import { Messages as Common } from '@/messages/common';
import { gotoRoute } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { useTicking } from '@/ui/useTicking';
import { taskColorByDate } from '../taskColorByDate';
import { titled } from '../titled';
import { dueText } from './dueText';
import { Guarded } from './Guarded';
import { AssigneeFact, DueFact, HeadFacts } from './HeadFacts';
import { ParentTask } from './ParentTask';
import { useAssignees } from './useAssignees';
import { useDueDate } from './useDueDate';
import type { OpenTask } from './useTask';

/** What is to do, by whom and until when. */
export function TaskHead({ open }: { readonly open: OpenTask }) {
  const { formatMessage } = useIntl();
  const { task, rights, save } = open;
  const { title = '', parent_obj } = task;
  const chooseDueDate = useDueDate(open);

  const editTitle = () =>
    gotoRoute('MODAL_TEXT_INPUT', {
      value: title,
      location: { y: 0 },
      onChange() {},
      async onSave(text) {
        // A blank text shows a message and returns false. An unchanged one returns true without a
        // request, and anything else returns what save gives. The comparison is exact, so a single
        // added space counts as a change and is stored.
        if (text.trim()) return text === title || save({ title: text });
        showBriefMessage(formatMessage(Common.please_fill_in));
        return false;
      },
    });

  return (
    <Card>
      {parent_obj?.title ? <ParentTask parent={parent_obj} /> : null}
      <Guarded
        label={formatMessage(Common.task)}
        value={title}
        isAllowed={rights.mayChange('title')}
        onPress={editTitle}
      >
        <Text role="heading" look="section">
          {titled(title)}
        </Text>
      </Guarded>
      <HeadFacts>
        <AssigneeFact {...useAssignees(open)} />
        <DueFact
          due={dueText(task)}
          color={useTicking(() => taskColorByDate(task))}
          mark={task.loop_type ? <IconTaskRepeat /> : null}
          isAllowed={rights.mayChange('deadline')}
          onPress={chooseDueDate}
        />
      </HeadFacts>
    </Card>
  );
}
