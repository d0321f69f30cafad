import { asText, changeRecord } from '@/records/changeRecord';
import { readFrom } from '@/records/readFrom';
import { tellStored } from '@/records/stored';
import { postRequest } from '@/services/rest/restClient';
import type { Id, TaskCustomField } from '@/state';
import type { Task } from '../props';

/** Stores what was typed into a field of the project. People are asked if it says anything else by now than is `known`. */
export async function storeText(
  task_id: Id,
  { id: customized_field_id, title }: TaskCustomField,
  text: string,
  known: readonly string[],
) {
  const [before = '', ...sent] = known;
  const { kept } = await changeRecord<{ readonly text: string }, Task>({
    shown: { text: before },
    sent: sent.map(one => ({ text: one })),
    changes: { text },
    fields: { text: [title, asText] },
    read: readFrom('task/detail', { task_id }),
    toValues: ({ customized_fields }) => ({ text: String(customized_fields?.[customized_field_id] ?? '') }),
    async write({ text: value }) {
      const body = { task_id, customized_field_id, value };
      return (await postRequest('task/update-task-custom-fields', body)).data;
    },
  });
  tellStored('task', kept);
}
