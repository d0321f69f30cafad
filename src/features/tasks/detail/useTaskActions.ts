import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { isUnsaved } from '@/platform/navigation';
import { useRemoval } from '@/records/useRemoval';
import { useSubmit } from '@/records/useSubmit';
import { back, gotoRoute } from '@/services/navigation';
import { share as shareLink } from '@/services/navigation/share';
import { showBriefMessage } from '@/services/notices';
import { askIfMeant, askWhether } from '@/services/notices/ask';
import { behindSpinner } from '@/services/notices/overlays';
import { EnvironmentConfig } from '@/services/rest/environment';
import { postRequest } from '@/services/rest/restClient';
import { selectors, type TaskBundle } from '@/state';
import { useIntl } from '@/ui/intl';
import { chooseRow } from '@/ui/lists/chooseRow';
import { offerActions } from '@/ui/showActionSheet';
import { chooseDecision } from '../chooseDecision';
import { createTask } from '../createTask';
import type { Task, TaskChoice } from '../props';
import { needsDecision } from '../StatusBox';
import { type Around, opposite, setDone } from '../setDone';
import { fillForm } from './fillForm';
import { moveTask } from './moveTask';
import { removalOf } from './removalOf';
import type { OpenTask } from './useTask';

/** Where a browser shows the task. The app's own links need a name at the end. */
const linkOf = ({ bundle_id, id, unsign_title }: Task) =>
  `${EnvironmentConfig.ADMIN_URL}task/group/${bundle_id || 'private'}/list/${id}/${encodeURIComponent(unsign_title || 'task')}`;

/** What can be done with a whole task. Its page doesn't close over a half-written comment. */
export function useTaskActions(componentId: string, open: OpenTask, around: Around) {
  const { task, rights, save } = open;
  const { formatMessage } = useIntl();
  const privileges = useSelector(selectors.getPrivilege);
  const { submit } = useSubmit();
  const { remove } = useRemoval(componentId);
  const { id: task_id } = task;

  async function settle(is_done: Task['is_done']) {
    const isStep = await setDone(task, is_done, around);
    if (isStep && !isUnsaved(componentId)) gotoRoute('Home', privileges ?? {});
  }

  async function decide() {
    const isDecided = Boolean(Number(task.is_done ?? 0));
    if (task.is_form && isDecided) return;
    if (task.is_form && !task.approval_info?.is_approvable)
      return showBriefMessage(formatMessage(Messages.you_not_have_permission_mark_done_task));
    const decision = await chooseDecision(task);
    if (!decision) return;
    const question = formatMessage(Messages.confirm_approve_task_form, { action: decision.name });
    if (await askIfMeant(question, formatMessage(Common.confirm))) await settle(decision.id);
  }

  async function copy() {
    const isSure = await askWhether({
      title: formatMessage(Common.announcement),
      content: formatMessage(Messages.do_you_want_to_copy_task),
      leftButtonText: formatMessage(Common.agree),
      rightButtonText: formatMessage(Common.cancel),
      cancelable: false,
    });
    if (!isSure) return;
    const place = { title: task.title, bundle_id: task.bundle_id, parent_id: task.parent_obj?.id };
    await submit(() => behindSpinner(createTask('task/duplicate', { task_id }, place)), {
      onSent(data) {
        showBriefMessage(formatMessage(Messages.copy_task_success));
        if (!isUnsaved(componentId)) back(componentId);
        if (data) gotoRoute('TASK_DETAIL', { data });
      },
    });
  }

  async function move() {
    if (task.bundle_id && !rights.mayChange('project'))
      return showBriefMessage(formatMessage(Common.you_not_have_permission_for_this_action));
    const projects = { api: 'task-bundle/list' as const, heading: formatMessage(Messages.forward_task) };
    const project = await chooseRow<TaskBundle>(projects, task.bundle_obj);
    if (!project) return;
    const statuses = {
      api: 'task-bundle-status/list' as const,
      params: { bundle_id: project.id },
      heading: project.name,
    };
    const status = await chooseRow<TaskChoice>(statuses);
    if (status) await moveTask(task, project, status);
  }

  const setApproval = (is_task_approval: boolean) =>
    save({ is_task_approval }, () =>
      postRequest('task/update-check-done-type', { task_id, is_task_approval }),
    );

  return {
    move,
    tick: () => (needsDecision(task) ? decide() : settle(opposite(task))),
    share: EnvironmentConfig.ADMIN_URL ? () => shareLink(linkOf(task), task.title) : undefined,
    offer: () =>
      offerActions([
        {
          label: Messages.forms,
          onPress: !task.is_form && Boolean(task.bundle_id) && (() => fillForm(open)),
        },
        {
          label: Messages.mark_as_approval,
          onPress: !task.is_form && !task.is_task_approval && (() => setApproval(true)),
        },
        {
          label: Messages.unmark_as_approval,
          onPress: !task.is_form && Boolean(task.is_task_approval) && (() => setApproval(false)),
        },
        { label: Messages.copy_task, onPress: copy },
        { label: Messages.forward_task, onPress: move },
        {
          label: Common.delete,
          isDanger: true,
          onPress: rights.may('delete-task') && (() => remove(removalOf(task, around))),
        },
      ]),
  };
}

export type TaskActions = ReturnType<typeof useTaskActions>;
