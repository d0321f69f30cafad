import { useState } from 'react';
import { Messages } from '@/messages/tasks';
import { back, type PropsOf } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { CheckBox } from '@/ui/fields/CheckBox';
import { useIntl } from '@/ui/intl';
import { toggle } from '@/ui/lists/toggle';
import { FormPage } from '@/ui/pages/FormPage';
import { Text } from '@/ui/Text';
import { useSubmit } from '@/ui/useSubmit';

/** What is left out unless it is chosen, by the service's names for that. */
const parts = [
  ['remove_branch_position_dept', Messages.clone_dept],
  ['remove_deadline', Messages.clone_deadline_task],
  ['remove_assigners', Messages.clone_assign_task],
] as const;

export default function CloneProject({
  componentId,
  bundle,
  left: given,
  onChoose,
  onCloned,
}: PropsOf<'CLONE_PROJECT'>) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();
  const [left, setLeft] = useState(given);
  const option = Object.fromEntries(parts.map(([part]) => [part, left.includes(part)]));
  function choose(part: string) {
    const next = toggle(left, part);
    setLeft(next);
    onChoose(next);
  }
  const clone = () =>
    submit(() => behindSpinner(postRequest('task-bundle/clone-bundle', { bundle_id: bundle.id, option })), {
      onSent({ data }) {
        if (data) onCloned(data);
        back(componentId);
      },
      creation: {},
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
          onToggle={() => choose(part)}
        />
      ))}
    </FormPage>
  );
}
