import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/tasks';
import { gotoRoute } from '@/services/navigation';
import { askIfSure } from '@/services/notices/ask';
import { behindSpinner } from '@/services/notices/overlays';
import { createOnce } from '@/services/rest/createOnce';
import { postRemoval } from '@/services/rest/postRemoval';
import { postRequest } from '@/services/rest/restClient';
import { checkTaskPermission } from '@/services/session/roles';
import { isSameText } from '@/services/words/text';
import { type Id, selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { offerActions } from '@/ui/showActionSheet';
import { useSubmit } from '@/ui/useSubmit';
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
      async onSave(item) {
        const body = { ...item, bundle_id, status_id: section?.id, position: 'last' };
        const { data } = await (section
          ? postRequest('task-bundle-status/update', body)
          : createOnce('task-bundle-status/create', body, {
              path: 'task-bundle-status/list',
              query: { bundle_id },
              isOwn: ({ name }) => isSameText(name, item.name),
            }));
        if (data) putGroup(data);
      },
    });

  async function remove({ id, name }: TaskChoice) {
    if (!(await askIfSure(formatMessage(Lists.do_you_want_to_delete, { name: name ?? '' })))) return;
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
