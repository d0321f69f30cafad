import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import type { Edits } from '@/records/changeRecord';
import { changeRecord } from '@/records/changeRecord';
import { createOnce } from '@/records/createOnce';
import { isAmong, isSame } from '@/records/isSame';
import { readRowFrom } from '@/records/readFrom';
import { useRemoval } from '@/records/useRemoval';
import { gotoRoute } from '@/services/navigation';
import { postRequest } from '@/services/rest/restClient';
import { checkTaskPermission } from '@/services/session/roles';
import { type Id, selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { offerActions } from '@/ui/showActionSheet';
import { colorNameFields, toColorName } from '../colorName';
import type { NamedColor, TaskChoice } from '../props';
import { hasMore, type TaskGroup } from './groups';
import type { TaskList } from './useTaskGroups';

const changeSection = (
  { id }: TaskChoice,
  more: { readonly bundle_id?: Id; readonly position: string },
  edits: Edits<NamedColor>,
) =>
  changeRecord({
    ...edits,
    fields: colorNameFields,
    read: readRowFrom('task-bundle-status/list', { bundle_id: more.bundle_id }, id),
    toValues: toColorName,
    write: async ({ name, color }) =>
      (await postRequest('task-bundle-status/update', { name: name?.trim(), color, status_id: id, ...more }))
        .data,
  });

/** Adds, renames and deletes the statuses of a project, for those who may. */
export function useSections(bundle_id: Id | undefined, { readGroup, putGroup, removeGroup }: TaskList) {
  const { formatMessage } = useIntl();
  const removal = useRemoval();
  const rights = useSelector(selectors.getBundlePermission);
  const mayEdit = bundle_id !== undefined && checkTaskPermission(rights, bundle_id, 'update-statuses');

  const edit = (section?: TaskChoice) =>
    gotoRoute('COLOR_NAME', {
      title: formatMessage(Messages.group_task),
      item: section,
      async onSave(item, edits) {
        const more = { bundle_id, position: 'last' };
        const place = {
          path: 'task-bundle-status/list',
          query: { bundle_id },
          isSent: (one: TaskChoice) => isSame(toColorName(one), item),
        } as const;
        const saved = section
          ? (await changeSection(section, more, edits)).kept
          : (await createOnce('task-bundle-status/create', { ...item, ...more }, place)).data;
        if (saved) putGroup(saved);
      },
    });

  function remove(section: TaskGroup) {
    const { id, name, items } = section;
    const isShown = isAmong(items);
    /** Below it stands what moves up from the next page, and isn't new. */
    const lowest = (hasMore(section) && items.at(-1)?.sort_index) || -Infinity;
    return removal.remove({
      name,
      // Without its column, nobody would find a task that was moved there meanwhile.
      seen: {
        shown: section,
        read: () => readGroup(section),
        toValues: now => now.items.filter(task => !isShown(task) && (task.sort_index ?? Infinity) > lowest),
      },
      path: 'task-bundle-status/delete',
      body: { status_id: id },
      onRemoved: () => removeGroup(id),
    });
  }

  return {
    add: mayEdit ? () => edit() : undefined,
    offer: mayEdit
      ? (section: TaskGroup) =>
          offerActions([
            { label: Common.edit, onPress: () => edit(section) },
            { label: Common.delete, onPress: () => remove(section), isDanger: true },
          ])
      : undefined,
  };
}
