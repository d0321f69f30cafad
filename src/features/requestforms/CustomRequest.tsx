/*
 * Builds a request form from field definitions that arrive with the navigation props. Answers are
 * kept in one record by alias, and everything else is derived from it: the missing fields with
 * their errors and refusal text, the multipart body, and the readers that RequestForm gets for
 * requests in the list. CustomField draws each field and writes its answer back into the record.
 */
import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requestForms';
import { Form, type FormValue } from '@/platform/files/form';
import { isDateValid } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import type { PropsOf } from '@/services/navigation';
import type { EmployeeRequest } from '@/state';
import { isSet } from '@/state/rows';
import { idByName } from '@/subjects/requests/listed';
import { answersOf } from '@/subjects/requests/values';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { type Answer, CustomField } from './CustomField';
import { toParts } from './form';
import { RequestForm } from './RequestForm';
import { useRequester } from './useRequester';

/** A request of a type that the company has added, with fields of its own. */
export default function CustomRequest(opened: PropsOf<'REQUEST_FORM'>) {
  const { formatMessage } = useIntl();
  const { type_obj } = opened;
  // Without a type the form simply has no fields, and nothing counts as missing.
  const fields = type_obj?.fields ?? [];
  const [answers, setAnswers] = useState<Readonly<Record<string, Answer | undefined>>>({});
  const requester = useRequester();
  // An empty text counts as missing, whereas the text '0' is truthy and passes as an answer.
  const missing = fields.filter(({ alias, is_required }) => isSet(is_required) && !answers[alias]);
  const { errors, check } = useChecks<string>(Object.fromEntries(missing.map(({ alias }) => [alias, true])));
  // Names each missing field on a line of its own, so one refusal covers them all.
  const refusal = missing
    .map(({ field_name }) => `${formatMessage(Messages.pls_enter)} : ${field_name}`)
    .join('\n');

  // Turns an answer into what is sent: a chosen object becomes its id, and a time gains seconds,
  // so 08:30 goes out as 08:30:00.
  function toValue(type: string, answer: Answer): FormValue {
    if (typeof answer === 'object') return answer.id;
    if (type === 'time') return `${answer}:00`;
    // The service expects all days in this form, also those that were typed.
    const typed = formatMessage(Common.date_format);
    // Other text is tried as a day in the reader's format. If that is DD/MM/YYYY, 05/03/2024
    // becomes 2024-03-05; text that does not fit passes unchanged. Parsing and formatting both
    // stay in UTC, so no time zone can shift the day.
    return isDateValid(answer, typed) ? dayjs.utc(answer, typed).format('YYYY-MM-DD') : answer;
  }
  const toBody = () =>
    new Form([
      ...fields.flatMap(({ alias, type }) => {
        // An unanswered field adds no part to the form at all, not an empty one.
        const answer = answers[alias];
        return answer ? [[alias, toValue(type, answer)] as const] : [];
      }),
      ...toParts({ user_id: requester.user_id, type: type_obj?.value, is_custom_request: 1 }),
    ]);

  /** The list has all answers as people read them. */
  const listed = Object.fromEntries(
    fields.map(({ alias, field_name }) => [
      alias,
      (request: EmployeeRequest) => {
        // Listed answers are found by field_name, while the form's own are held by alias, so both
        // keys are needed here.
        const name = answersOf(request).find(one => one.field_name === field_name)?.value_content;
        const answer = answers[alias];
        // Text can be compared as the list shows it. A chosen answer is held as an object, so its
        // id and name go to idByName together with the listed name.
        if (typeof answer !== 'object') return name;
        return idByName({ id: answer.id, name: answer.name ?? answer.label }, { name: String(name ?? '') });
      },
    ]),
  );

  // type_obj has to come after the spread of opened to replace the one in it. Answers are set
  // through an updater, so two changes in quick succession both survive.
  return (
    <RequestForm
      {...opened}
      type_obj={type_obj && { label: type_obj.name ?? type_obj.label }}
      title={Common.request}
      requester={requester}
      check={check}
      refusal={refusal}
      toBody={toBody}
      listed={listed}
    >
      {fields.map(field => (
        <CustomField
          key={field.alias}
          field={field}
          value={answers[field.alias]}
          error={errors[field.alias]}
          onChange={answer => setAnswers(held => ({ ...held, [field.alias]: answer }))}
        />
      ))}
    </RequestForm>
  );
}
