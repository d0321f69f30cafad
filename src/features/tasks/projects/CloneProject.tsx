import { Messages } from '@/messages/tasks';
import { createValue } from '@/platform/value';
import { createOnce } from '@/records/createOnce';
import { tellCreated } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import { back, type PropsOf } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
import { isSelf } from '@/services/session/isSelf';
import { CheckBox } from '@/ui/fields/CheckBox';
import { useIntl } from '@/ui/intl';
import { toggle } from '@/ui/lists/toggle';
import { FormPage } from '@/ui/pages/FormPage';
import { Text } from '@/ui/Text';

/** What is left out unless it is chosen, by the service's names for that. */
const parts = [
  ['remove_branch_position_dept', Messages.clone_dept],
  ['remove_deadline', Messages.clone_deadline_task],
  ['remove_assigners', Messages.clone_assign_task],
] as const;

/** What copies lacked the last time. */
const latest = createValue<readonly string[]>([]);

export default function CloneProject({ componentId, bundle }: PropsOf<'CLONE_PROJECT'>) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();
  const left = latest.useValue(now => now);
  const option = Object.fromEntries(parts.map(([part]) => [part, left.includes(part)]));
  const send = () =>
    createOnce(
      'task-bundle/clone-bundle',
      { bundle_id: bundle.id, option },
      {
        path: 'task-bundle/list',
        query: { type: 'project' },
        // The service adds to the name.
        isSent: ({ name = '', created_user_obj }) =>
          name.includes(bundle.name ?? '') && isSelf(created_user_obj),
      },
    );
  const clone = () =>
    submit(() => behindSpinner(send()), {
      onSent({ data }) {
        tellCreated('project', data);
        back(componentId);
      },
    });
  return (
    <FormPage
      asksToClose={false}
      componentId={componentId}
      title={formatMessage(Messages.clone_project)}
      buttons={[{ label: formatMessage(Messages.clone), disabled: busy, onPress: clone }]}
    >
      <Text look="section">{bundle.name}</Text>
      <Text>{formatMessage(Messages.require_clone_project)}</Text>
      {parts.map(([part, label]) => (
        <CheckBox
          key={part}
          label={formatMessage(label)}
          labelLines={4}
          checked={!left.includes(part)}
          onToggle={() => latest.set(toggle(left, part))}
        />
      ))}
    </FormPage>
  );
}
