import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { tellRemoved } from '@/records/stored';
import { useRemoval } from '@/records/useRemoval';
import { gotoRoute } from '@/services/navigation';
import { selectors, type TaskBundle } from '@/state';
import { isSameId } from '@/state/rows';
import { offerActions } from '@/ui/showActionSheet';

/** What those can do with a project who have created it or manage it. */
export function useProjectActions() {
  const user_id = useSelector(selectors.getUserOrganization)?.user_id;
  const { remove } = useRemoval();

  const askAndDelete = (project: TaskBundle) =>
    remove({
      name: project.name,
      path: 'bundle/delete',
      body: { bundle_id: project.id },
      onRemoved: () => tellRemoved('project', project.id),
    });

  return {
    manages: ({ created_user_obj, managers = [] }: TaskBundle) =>
      [created_user_obj, ...managers].some(person => person && isSameId(person.id, user_id)),
    chooseIcon: (bundle: TaskBundle) =>
      gotoRoute('SELECT_ICON_TASK_GROUP', {
        bundle,
        selectedIcon: bundle.icon,
        selectedColor: bundle.color,
      }),
    offer: (bundle: TaskBundle) =>
      offerActions([
        {
          label: Messages.edit_project,
          onPress: () => gotoRoute('CREATE_PROJECT', { bundle, isEdit: true }),
        },
        {
          label: Messages.clone_project,
          onPress: () => gotoRoute('CLONE_PROJECT', { bundle }),
        },
        { label: Common.delete, onPress: () => askAndDelete(bundle), isDanger: true },
      ]),
  };
}
