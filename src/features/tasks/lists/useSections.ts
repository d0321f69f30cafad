import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/tasks';
import { gotoRoute } from '@/services/navigation';
import { askToDelete } from '@/services/notices/ask';
import { behindSpinner } from '@/services/notices/overlays';
import { postRemoval } from '@/services/rest/postRemoval';
import { checkTaskPermission } from '@/services/session/roles';
import { type Id, selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { offerActions } from '@/ui/showActionSheet';
import { useSubmit } from '@/ui/useSubmit';
import { createSaving } from '../createSaving';
import type { TaskChoice } from '../props';

interface Groups {
  readonly putGroup: (group: TaskChoice) => void;
  readonly removeGroup: (id: Id) => void;
}

/** Adds, renames and deletes the statuses of a project, for those who may. */
export function useSections(bundle_id: Id | undefined, { putGroup, removeGroup }: Groups) {
  const { formatMessage } = useIntl();
  const { submit } = useSubmit();
  const rights = useSelector(selectors.getBundlePermission);
  const mayEdit = bundle_id !== undefined && checkTaskPermission(rights, bundle_id, 'update-statuses');

  const edit = (section?: TaskChoice) =>
    gotoRoute('COLOR_NAME', {
      title: formatMessage(Messages.group_task),
      item: section,
      onSave: createSaving<TaskChoice>({
        path: section ? 'task-bundle-status/update' : 'task-bundle-status/create',
        body: { bundle_id, status_id: section?.id, position: 'last' },
        list: section ? undefined : 'task-bundle-status/list',
        onSaved: putGroup,
      }),
    });

  async function remove({ id, name }: TaskChoice) {
    if (!(await askToDelete(formatMessage(Lists.do_you_want_to_delete, { name: name ?? '' })))) return;
    await submit(() => behindSpinner(postRemoval('task-bundle-status/delete', { status_id: id })), {
      onSent: () => removeGroup(id),
      isRepeatable: true,
    });
  }

  return {
    add: mayEdit ? () => edit() : undefined,
    offer: mayEdit
      ? (section: TaskChoice) =>
          offerActions([
            { label: Common.edit, onPress: () => edit(section) },
            { label: Common.delete, onPress: () => remove(section), isDanger: true },
          ])
      : undefined,
  };
}
