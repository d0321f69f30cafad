/*
 * Shows one check-list item with its note, assignee and due date, and puts deleting and ticking
 * into the bar. The three values are all stored through change from useCheckListItem, while a tick
 * goes through submit and then leaves the page. What Loaded hands down is the task that the item
 * belongs to; the item itself comes beside it and can be absent, in which case an empty state
 * takes the place of the card.
 */
import { IconCheckboxChecked, IconCheckboxUnchecked } from '@/icons/checkboxes';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/tasks';
import { useRemoval } from '@/records/useRemoval';
import { useSubmit } from '@/records/useSubmit';
import { formatWithShopFormats } from '@/services/dates';
import { back, type PropsOf } from '@/services/navigation';
import { chooseEmployee } from '@/subjects/employees/chooseEmployee';
import { theme } from '@/theme';
import { moreButton } from '@/ui/bars/barButtons';
import { Card } from '@/ui/cards/Card';
import { TextInput } from '@/ui/fields/TextInput';
import { useDateRow } from '@/ui/form/useDateRow';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { offerActions } from '@/ui/showActionSheet';
import { EmptyState } from '@/ui/states/EmptyState';
import { Loaded } from '@/ui/states/Loaded';
import { AssigneeFact, DueFact, HeadFacts } from './HeadFacts';
import { ParentTask } from './ParentTask';
import { useCheckListItem } from './useCheckListItem';
import { useTyping } from './useTyping';

/** One item of a task's check-list. Only notifications lead here. */
export default function CheckListItem({ componentId, ...opened }: PropsOf<'SUBTASK_DETAIL'>) {
  const { formatMessage } = useIntl();
  const { load, item, change, tick } = useCheckListItem(opened);
  const { submit } = useSubmit();
  const { remove } = useRemoval(componentId);
  // The fallback to an empty object lets the hooks below run on each render, also before there is
  // an item. The note is an empty text until then.
  const { note = '', user_obj, deadline, is_done } = item ?? {};
  // Blank text stops at the trim, so change never gets an empty note. Any other text is passed on
  // as typed, with its outer spaces.
  const { typed, type, leave } = useTyping(note, text => text.trim() && change({ note: text }));
  const { choose: chooseDeadline } = useDateRow(
    {
      mode: 'datetime',
      date: deadline,
      format: 'YYYY-MM-DD HH:mm:ss',
      onDateChange: time => void change({ deadline: time }),
    },
    formatMessage(Messages.due_date),
  );

  // Without a choice the assignee stays as it was. The press below gets here only if the task has
  // a bundle_id.
  async function assign() {
    const assignee = await chooseEmployee();
    if (assignee) await change({ user_obj: assignee });
  }
  const offer = () =>
    offerActions([
      {
        label: Common.delete,
        isDanger: true,
        // Both ids come from what the page was opened with, so they don't depend on the loaded
        // item; only the name does. The item's own id goes out as time_entry_id.
        onPress: () =>
          remove({
            name: note,
            path: 'task/delete-time-entry',
            body: { task_id: opened.task.id, time_entry_id: opened.data.id },
          }),
      },
    ]);

  // Icon and label show how the item stands now, not what a press will make of it.
  const Box = is_done ? IconCheckboxChecked : IconCheckboxUnchecked;
  const tickButton = {
    label: formatMessage(is_done ? Messages.done : Messages.open_task),
    icon: <Box width={24} height={24} color={is_done ? theme.colorActive : theme.colorSecondaryLight} />,
    // Going back waits for onSent, so the page stays as long as the tick has not been sent.
    onPress: () => submit(tick, { onSent: () => back(componentId), isRepeatable: true }),
  };
  // The bar stays empty until there is an item, so neither deleting nor ticking can be pressed
  // without one. In the note field, typed wins over the stored note as long as it is defined, even
  // when it is an empty text.
  return (
    <CardPage
      componentId={componentId}
      title={formatMessage(Common.detail)}
      buttons={item ? [moreButton(offer), tickButton] : []}
      load={load}
    >
      <Loaded load={load}>
        {task =>
          item ? (
            <Card>
              <ParentTask parent={task} />
              <TextInput
                rows={2}
                label={formatMessage(Lists.note)}
                value={typed ?? note}
                onChangeText={type}
                onBlur={leave}
              />
              <HeadFacts>
                <AssigneeFact
                  isAllowed
                  assignees={user_obj ? [user_obj] : []}
                  onPress={() => task.bundle_id && assign()}
                />
                <DueFact
                  isAllowed
                  due={deadline && formatWithShopFormats(deadline).format('DD/MM HH:mm')}
                  onPress={chooseDeadline}
                />
              </HeadFacts>
            </Card>
          ) : (
            <EmptyState />
          )
        }
      </Loaded>
    </CardPage>
  );
}
