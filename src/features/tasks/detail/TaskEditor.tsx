/*
 * Loads one task through useTask and edits its fields together on a form page. The values on
 * screen come from useEdits, and each input hands its new value to change; the update request goes
 * out only when Save is pressed. Saving checks the title, sends everything in one request through
 * store and goes back when that succeeds. Deleting takes its own path through useRemoval and ends
 * at the root screen instead of the previous page.
 */
import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { navigation } from '@/platform/navigation';
import { useRemoval } from '@/records/useRemoval';
import { back, getComponentId, type PropsOf } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { idsOf } from '@/state/rows';
import { FormEmployees } from '@/subjects/employees/FormEmployee';
import { AppButton } from '@/ui/buttons/Button';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { FormRichText } from '@/ui/form/FormRichText';
import { useEdits } from '@/ui/form/useEdits';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { Loaded } from '@/ui/states/Loaded';
import type { Task, TaskChoice } from '../props';
import type { TaskValues } from '../taskValues';
import { removalOf } from './removalOf';
import { toBody } from './toBody';
import { useTask } from './useTask';

/** Changes the main facts of a task in one go. Only notifications lead here. */
export default function TaskEditor({ componentId, data }: PropsOf<'EDIT_TASK'>) {
  const { formatMessage } = useIntl();
  const { record, task, seen, rights, store } = useTask(data, () => {});
  // A true entry marks a field as wrong. A title of three spaces trims to an empty text and so
  // counts as missing, as does no title at all.
  const { values, change, errors, check, asksToClose, edits } = useEdits(seen.shown, now => ({
    title: !now.title?.trim(),
  }));
  const [busy, setBusy] = useState(false);
  const { remove } = useRemoval(componentId);
  // The fallback gives the title input a string even when the values hold no title.
  const { title = '', deadline, priority_obj, status_obj, description, assigned_user } = values;
  // The names passed here are those of rights, not of the values: 'assignee' guards assigned_user,
  // and 'priority' guards priority_obj.
  const isLocked = (field: string) => !rights.mayChange(field);

  // A failed check returns before busy is set, so Save stays enabled and can be pressed again once
  // the title is filled in.
  async function save() {
    if (!check()) return;
    setBusy(true);
    // Edited values are spread last and win over those of the task as given in `now`. The ids and
    // the deadline follow toBody, so they replace whatever it wrote under the same keys.
    const send = (next: TaskValues, now: Task) =>
      postRequest('task/update', {
        ...toBody({ ...now, ...next }),
        assigner_ids: idsOf(next.assigned_user),
        deadline_date: next.deadline,
      });
    // Only a truthy result leaves the page. Otherwise it stays open with what has been entered,
    // and Save is enabled again by the next line.
    if (await behindSpinner(store(edits, send))) back(componentId);
    setBusy(false);
  }
  const removal = removalOf(task);
  const askAndDelete = () =>
    remove({
      ...removal,
      // This must stand after the spread, or the onRemoved of removalOf would replace it. It
      // therefore calls that one itself, so that the removal is still announced, before it leaves
      // for the root.
      onRemoved() {
        removal.onRemoved();
        navigation.popToRoot(getComponentId());
      },
    });

  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(Common.detail)}
      asksToClose={asksToClose}
      buttons={record.data && [{ label: formatMessage(Common.save), disabled: busy, onPress: save }]}
      end={
        record.data && rights.may('delete-task') ? (
          <AppButton borderedError label={formatMessage(Common.delete)} onPress={askAndDelete} />
        ) : undefined
      }
    >
      <Loaded load={record}>
        {() => (
          <>
            <FormInput
              required
              disabled={isLocked('title')}
              label={formatMessage(Common.content)}
              placeholder={formatMessage(Common.content)}
              value={title}
              error={errors.title}
              onChangeText={text => change({ title: text })}
            />
            <FormEmployees
              disabled={isLocked('assignee')}
              selected={assigned_user}
              onSelect={chosen => change({ assigned_user: chosen })}
            />
            <FormDatePicker
              disabled={isLocked('deadline')}
              label={formatMessage(Messages.due_date)}
              mode="datetime"
              format="YYYY-MM-DD HH:mm:ss"
              date={deadline ?? undefined}
              onDateChange={time => change({ deadline: time })}
            />
            <FormChoice<TaskChoice>
              disabled={isLocked('priority')}
              label={formatMessage(Messages.priority)}
              list={{ api: 'element/list', params: { type: 'priority' } }}
              selected={priority_obj}
              onSelect={chosenOne => change({ priority_obj: chosenOne })}
            />
            <FormChoice<TaskChoice>
              disabled={isLocked('status')}
              label={formatMessage(Common.state)}
              // Projects have statuses of their own.
              list={
                task.bundle_id
                  ? { api: 'task-bundle-status/list', params: { bundle_id: task.bundle_id } }
                  : { api: 'element/list', params: { type: 'status' } }
              }
              selected={status_obj}
              onSelect={chosenOne => change({ status_obj: chosenOne })}
            />
            <FormRichText
              disabled={isLocked('description')}
              label={formatMessage(Messages.description)}
              placeholder={formatMessage(Messages.description)}
              initialContentHTML={description}
              onDoneEditing={html => change({ description: html })}
            />
          </>
        )}
      </Loaded>
    </FormPage>
  );
}
