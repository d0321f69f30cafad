import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/tasks';
import { tellRemoved } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import { gotoRoute } from '@/services/navigation';
import { askIfSure } from '@/services/notices/ask';
import { behindSpinner } from '@/services/notices/overlays';
import { postRemoval } from '@/services/rest/postRemoval';
import { selectors, type TaskBundle } from '@/state';
import { isSameId } from '@/state/rows';
import { useIntl } from '@/ui/intl';
import { offerActions } from '@/ui/showActionSheet';

/** What those can do with a project who have created it or manage it. */
export function useProjectActions() {
  const { formatMessage } = useIntl();
  const user_id = useSelector(selectors.getUserOrganization)?.user_id;
  const { submit } = useSubmit();

  async function askAndDelete(project: TaskBundle) {
    const question = formatMessage(Lists.do_you_want_to_delete, { name: project.name });
    if (!(await askIfSure(question))) return;
    await submit(() => behindSpinner(postRemoval('bundle/delete', { bundle_id: project.id })), {
      onSent: () => tellRemoved('project', project.id),
    });
  }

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
