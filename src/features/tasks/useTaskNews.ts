import { useSelector } from 'react-redux';
import { Messages } from '@/messages/tasks';
import { useChannel } from '@/records/useChannel';
import { showBriefMessage } from '@/services/notices';
import { type Id, selectors } from '@/state';
import type { TaskBundleMessage } from '@/state/taskRecords';
import { useIntl } from '@/ui/intl';
import type { Task } from './props';

type News = Omit<TaskBundleMessage['data']['data'], 'task'> & { readonly task: Task };

/**
 * Hears what others change in a project. `readAgain` loads what may have been missed while the connection was lost. The
 * user's own tasks have no channel.
 */
export function useTaskNews(
  bundle_id: Id | undefined,
  onChange: (action: News['action'], task: Task) => void,
  readAgain: () => void,
) {
  const { formatMessage } = useIntl();
  const user = useSelector(selectors.getUser);
  const name = `task_bundle_${bundle_id}`;
  useChannel<{ readonly data?: News }>(
    !bundle_id ? undefined : `${user?.id ?? user?._id}/${name}`,
    ({ data }) => {
      if (data?.sub_name !== name) return;
      const { action, task, task_rule } = data;
      if (task_rule) showBriefMessage(formatMessage(Messages.rule_is_running, { title: task_rule.title }));
      if (task) onChange(action, task);
    },
    readAgain,
  );
}
