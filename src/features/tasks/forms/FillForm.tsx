import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { useSubmit } from '@/records/useSubmit';
import { back, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { createTask } from '../createTask';
import { Destination } from '../Destination';
import { AnswerField } from './AnswerField';
import { type Answers, isMailAddress, isMissing, toSent } from './answers';
import { useFormFiles } from './useFormFiles';

/** Fills in a form of the project, which then is a part of the task. */
export default function FillForm({ componentId, data: task, forms: form }: PropsOf<'TASK_FORM_SUBMIT'>) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();
  const [answers, setAnswers] = useState<Answers>({});
  const fields = form.arrCardOption ?? [];
  const { storeOf, isTouched, storeAll } = useFormFiles(form, fields);

  const { errors, check } = useChecks<string>(
    Object.fromEntries(
      fields.map(field => {
        const answer = answers[field.id];
        const isWrong = field.key === 'mail' && answer?.content && !isMailAddress(answer.content);
        const problem = isWrong
          ? formatMessage(Messages.invalid_email)
          : isMissing(field, answer, isTouched(field));
        return [`${field.id}`, problem];
      }),
    ),
  );

  async function create() {
    const files = await storeAll();
    const { title } = form;
    const body = {
      bundle_id: task.bundle_id,
      id: form.id,
      is_form: 1,
      position: 'first',
      status_id: task.status_id ?? task.status_obj?.id,
      task_id: task.id,
      title,
      forms: fields.flatMap((field, at) => toSent(field, answers[field.id], files[at])),
    } as const;
    await createTask('task/create', body, { title, parent_id: task.id });
  }
  const send = () =>
    check() &&
    submit(() => behindSpinner(create()), {
      onSent() {
        showBriefMessage(formatMessage(Messages.create_task_form_success));
        back(componentId);
      },
    });

  return (
    <FormPage
      componentId={componentId}
      title={form.title}
      buttons={[{ label: formatMessage(Common.send), disabled: busy, onPress: send }]}
    >
      <Destination parent={task} />
      {fields.map(field => (
        <AnswerField
          key={field.id}
          field={field}
          files={storeOf(field)}
          answer={answers[field.id]}
          required={Boolean(field.require)}
          error={errors[`${field.id}`]}
          onAnswer={answer => setAnswers(held => ({ ...held, [field.id]: answer }))}
        />
      ))}
      {!fields.length && <EmptyState emptyLabel={formatMessage(Messages.empty_form)} />}
    </FormPage>
  );
}
