import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { useSubmit } from '@/records/useSubmit';
import { back, type PropsOf } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
import type { Employee } from '@/state';
import { FormEmployee } from '@/subjects/employees/FormEmployee';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { useChecks } from '@/ui/form/useChecks';
import { useDayCheck } from '@/ui/form/useDayCheck';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { offerActions } from '@/ui/showActionSheet';
import { useUnsaved } from '@/ui/useUnsaved';
import { createTask } from './createTask';
import { Destination } from './Destination';
import { escapeHtml } from './escapeHtml';
import type { TaskChoice } from './props';
import { taskColorByDate } from './taskColorByDate';

interface Values {
  readonly title: string;
  readonly description: string;
  /** "YYYY-MM-DD HH:mm" */
  readonly due?: string;
  readonly assignee?: Employee;
  readonly status?: TaskChoice;
}

/** A task, or a part of another one. Leaving with something written asks first. */
export default function NewTask({ componentId, bundle, status, parent }: PropsOf<'NEW_TASK'>) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();
  const [values, setValues] = useState<Values>({ title: '', description: '', status });
  const change = (part: Partial<Values>) => setValues(held => ({ ...held, ...part }));
  const { description, due, assignee } = values;
  const title = values.title.trim();
  const { errors, check } = useChecks({ title: !title });
  const [deadline_date, deadline_time] = due?.split(' ') ?? [];
  const project = { bundle_id: bundle?.id ?? '' };

  const body = {
    title,
    bundle_id: bundle?.id ?? null,
    deadline_date,
    ...(parent
      ? { task_id: parent.id, assigned_id: assignee?.id }
      : {
          assigned_id: assignee?.id ?? null,
          description: escapeHtml(description),
          deadline_time,
          status_id: values.status?.id,
        }),
  };
  const send = () => createTask('task/create', body, { title, parent_id: parent?.id, bundle_id: bundle?.id });
  const checkDay = useDayCheck(formatMessage(Common.create));
  async function create() {
    if (check() && (await checkDay()))
      await submit(() => behindSpinner(send()), { onSent: () => back(componentId) });
  }

  const ask = () =>
    offerActions([{ label: Messages.delete_task, onPress: () => back(componentId), isDanger: true }]);
  useUnsaved(Boolean(values.title || description), { ask });

  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(parent ? Messages.sub_task : Messages.create_task)}
      asksToClose={false}
      buttons={[{ label: formatMessage(Common.create), disabled: busy, onPress: create }]}
    >
      <Destination bundle={bundle} parent={parent} />
      <FormInput
        required
        autoFocus
        maxLength={200}
        label={formatMessage(Common.task)}
        placeholder={formatMessage(Messages.placeholder_taskname)}
        value={values.title}
        error={errors.title}
        onChangeText={text => change({ title: text })}
        {...(parent && { returnKeyType: 'done', onSubmitEditing: create })}
      />
      {bundle && (
        <FormEmployee
          label={formatMessage(Messages.assigned_to)}
          list={{ api: 'task-bundle/list-user', params: project }}
          selected={assignee}
          onSelect={chosen => change({ assignee: chosen })}
        />
      )}
      <FormDatePicker
        label={formatMessage(Messages.due_date)}
        mode={parent ? 'date' : 'datetime'}
        format={parent ? 'YYYY-MM-DD' : 'YYYY-MM-DD HH:mm'}
        date={due}
        valueColor={taskColorByDate({ deadline: due })}
        onDateChange={text => change({ due: text })}
      />
      {bundle && !parent && (
        <FormChoice<TaskChoice>
          label={formatMessage(Common.state)}
          placeholder={formatMessage(Messages.select_section)}
          list={{ api: 'task-bundle-status/list', params: project }}
          selected={values.status}
          onSelect={chosen => change({ status: chosen })}
        />
      )}
      {!parent && (
        <FormTextArea
          label={formatMessage(Messages.description)}
          value={description}
          onChangeText={text => change({ description: text })}
        />
      )}
    </FormPage>
  );
}
