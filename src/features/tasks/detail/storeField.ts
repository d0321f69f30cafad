import { postRequest } from '@/services/rest/restClient';
import { formatDecimalNumberWithoutRoundUp } from '@/services/words/numbers';
import type { Id, TaskCustomField } from '@/state';
import type { Task } from '../props';
import { storeTask } from '../storeTask';

/** What was chosen for a field that offers some options. */
export interface Choice {
  readonly value?: Id;
  readonly title?: string;
  readonly color?: string;
}

interface Values {
  readonly held: string | Choice | null;
}

/** A text or a number as people read it. Nothing was entered where a number is 0. */
export function writeField({ key, format }: TaskCustomField, value: unknown) {
  const text = String(value ?? '').trim();
  if (key !== 'number') return text;
  const { icon = '' } = format ?? {};
  return Number(text) === 0 ? '' : `${icon ? formatDecimalNumberWithoutRoundUp(text) : text} ${icon}`.trim();
}

/** `known` are what the field of the project held when people began to change it, and what was sent since. */
export function storeField(
  task: Task,
  field: TaskCustomField,
  held: Values['held'],
  known: readonly Values['held'][],
) {
  const { id: customized_field_id, title } = field;
  const [before = null, ...sent] = known;
  const preview = { customized_fields: { ...task.customized_fields, [customized_field_id]: held } };
  return storeTask<Values>(task, preview, {
    shown: { held: before },
    sent: sent.map(one => ({ held: one })),
    changes: { held },
    fields: { held: [title, now => (typeof now === 'object' ? now?.title : writeField(field, now))] },
    toValues: now => ({ held: now.customized_fields?.[customized_field_id] as Values['held'] }),
    async write() {
      const value = typeof held === 'object' ? (held?.value ?? null) : held;
      const body = { task_id: task.id, customized_field_id, value };
      return (await postRequest('task/update-task-custom-fields', body)).data;
    },
  });
}
