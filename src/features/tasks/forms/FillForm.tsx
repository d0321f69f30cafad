import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { back, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/Text';
import { useSubmit } from '@/ui/useSubmit';
import { AnswerField } from './AnswerField';
import { type Answers, isMailAddress, isMissing, toSent } from './answers';
import { useFormFiles } from './useFormFiles';

/** Fills in a form of the project, which then is a part of the task. */
export default function FillForm({
  componentId,
  data: task,
  forms: form,
  callBackAddSuccess,
}: PropsOf<'TASK_FORM_SUBMIT'>) {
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
    return postRequest('task/create', {
      bundle_id: task.bundle_id,
      id: form.id,
      is_form: 1,
      position: 'first',
      status_id: task.status_id ?? task.status_obj?.id,
      task_id: task.id,
      title: form.title,
      forms: fields.flatMap((field, at) => toSent(field, answers[field.id], files[at])),
    });
  }
  const send = () =>
    check() &&
    submit(() => behindSpinner(create()), {
      onSent({ data }) {
        showBriefMessage(formatMessage(Messages.create_task_form_success));
        back(componentId);
        if (data) callBackAddSuccess(data);
      },
      // The same form may be filled in several times, so that its title tells nothing.
      creation: {},
    });

  return (
    <FormPage
      componentId={componentId}
      title={task.title ?? ''}
      buttons={[{ label: formatMessage(Common.send), disabled: busy, onPress: send }]}
    >
      <Text role="heading" look="section">
        {form.title}
      </Text>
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
