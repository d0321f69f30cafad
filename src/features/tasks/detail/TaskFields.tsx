/*
 * Shows a card of task facts that are changed and stored one by one. TaskFields loads the fields
 * of the project and gives each to Priority or CustomField, while Labels stands at the end
 * whatever that list holds. They share the same `open`: it supplies the task to draw, the rights
 * that decide what can be pressed, and the save that Priority and Labels write through.
 * CustomField writes through storeField instead.
 */
import { Messages } from '@/messages/tasks';
import { useRecord } from '@/records/useRecord';
import { gotoRoute } from '@/services/navigation';
import { postRequest } from '@/services/rest/restClient';
import type { Id, TaskCustomField } from '@/state';
import { idsOf } from '@/state/rows';
import { CardLine } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { chooseRow } from '@/ui/lists/chooseRow';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { ColorName, LabelDots } from '../LabelDots';
import type { TaskChoice } from '../props';
import { useLabels } from '../useLabels';
import { FactCard, GuardedFact } from './Guarded';
import { type Choice, storeField, writeField } from './storeField';
import { TypedField } from './TypedField';
import type { OpenTask } from './useTask';

/**
 * An option is known by its `id`, while a stored Choice carries the same thing as `value`;
 * CustomField translates between the two.
 */
interface Option extends Omit<Choice, 'value'> {
  readonly id: Id;
}

interface Props {
  readonly open: OpenTask;
  readonly bundle_id: Id;
}

type FieldProps = Pick<Props, 'open'> & { readonly field: TaskCustomField };

function Priority({ open: { task, rights, save }, field }: FieldProps) {
  const { formatMessage } = useIntl();
  const { priority_obj } = task;
  async function choose() {
    // This row is both the way to clear the priority and the one preselected when the task has
    // none.
    const none = { id: null, name: formatMessage(Messages.none) };
    const list = {
      api: 'element/list' as const,
      params: { type: 'priority' },
      defaultItem: none,
      title: field.title,
    };
    const chosen = await chooseRow<TaskChoice | typeof none>(list, priority_obj ?? none);
    // Nothing chosen ends here, but the "none" row is an object and passes. It then stores null as
    // priority_obj and sends null as priority_id.
    if (!chosen) return;
    const next = chosen.id === null ? null : (chosen as TaskChoice);
    await save({ priority_obj: next }, () =>
      postRequest('task/update-priority', { task_id: task.id, priority_id: chosen.id }),
    );
  }
  return (
    <GuardedFact
      label={field.title}
      value={priority_obj?.name}
      isAllowed={rights.mayChange('priority')}
      onPress={choose}
    >
      {priority_obj?.name ? <ColorName name={priority_obj.name} color={priority_obj.color} /> : null}
    </GuardedFact>
  );
}

/**
 * The key decides how a field is edited: text and numbers are typed in place, a dropdown opens a
 * chooser, and a field with another key draws nothing.
 */
function CustomField({ open: { task, rights }, field }: FieldProps) {
  const { formatMessage } = useIntl();
  const { id, key, title, options = [] } = field;
  const value = task.customized_fields?.[id];
  const isAllowed = rights.mayChange('attribute');

  if (key === 'text' || key === 'number')
    return (
      <TypedField
        label={title}
        value={String(value ?? '')}
        shown={writeField(field, value)}
        isNumber={key === 'number'}
        isAllowed={isAllowed}
        onSave={(text, known) => storeField(task, field, text, known)}
      />
    );
  if (key !== 'dropdown') return null;

  // An empty object stands in for a missing value, so its title and value are undefined and the
  // fact shows no name.
  const held = (value ?? {}) as Choice;
  async function choose() {
    const none: Option = { id: '', title: formatMessage(Messages.none) };
    const list = { title, data: [none, ...options] };
    const chosen = await chooseRow<Option>(list, { id: held.value ?? none.id, title: held.title });
    if (!chosen) return;
    // Turns an option back into a stored choice: { id: 5, title: 'Big' } becomes { title: 'Big',
    // value: 5 }. The "none" row becomes null instead. What was held when the chooser opened goes
    // along as the last argument.
    const { id: option, ...shown } = chosen;
    await storeField(task, field, option === none.id ? null : { ...shown, value: option }, [held]);
  }
  return (
    <GuardedFact label={title} value={held.title} isAllowed={isAllowed} onPress={choose}>
      {held.value ? <ColorName name={held.title} color={held.color} /> : null}
    </GuardedFact>
  );
}

function Labels({ open: { task, rights, save }, bundle_id }: Props) {
  const { formatMessage } = useIntl();
  const labels = useLabels()(task);
  const label = formatMessage(Messages.labels);
  const choose = () =>
    gotoRoute('SELECT_LABELS', {
      bundle: { id: bundle_id },
      selectedItem: task.labels,
      // Runs when the other screen reports its choice. The ids sent come from the values that save
      // hands to the callback, not directly from `chosen`.
      onSelectItem: chosen =>
        save({ labels: chosen }, values =>
          postRequest('task/set-label', { task_id: task.id, label_ids: idsOf(values.labels) }),
        ),
    });
  return (
    <GuardedFact
      label={label}
      value={labels.map(({ name }) => name).join(', ')}
      isAllowed={rights.mayChange('label')}
      onPress={choose}
    >
      {labels.length > 0 && <LabelDots labels={labels} />}
    </GuardedFact>
  );
}

/** The priority, what the project has added to its tasks, and the labels. */
export function TaskFields({ open, bundle_id }: Props) {
  // While the list is loading or has failed it counts as empty, so the labels can still be used.
  const { data = [], error, retry } = useRecord('task-field/list', { bundle_id });
  // Default fields are left out, except the priority: a default field with the key 'title' goes,
  // one with 'priority_id' stays, and those that aren't default stay whatever their key.
  const fields = data.filter(({ key, is_default }) => key === 'priority_id' || !is_default);
  return (
    <FactCard>
      {Boolean(error) && <FailedLoad isRow error={error} retry={retry} />}
      {fields.map(field =>
        field.key === 'priority_id' ? (
          <Priority key={field.id} open={open} field={field} />
        ) : (
          <CustomField key={field.id} open={open} field={field} />
        ),
      )}
      {fields.length > 0 && <CardLine />}
      <Labels open={open} bundle_id={bundle_id} />
    </FactCard>
  );
}
