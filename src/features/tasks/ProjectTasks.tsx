import { IconReload } from '@/icons/attendance';
import { Messages } from '@/messages/lists';
import { refresh } from '@/records/refresh';
import type { PropsOf } from '@/services/navigation';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { TaskBoard } from './lists/TaskBoard';
import { TaskBrowser } from './lists/TaskBrowser';
import { TaskHeader } from './TaskHeader';

export default function ProjectTasks({ componentId, bundle }: PropsOf<'TEAM_TASK_LIST'>) {
  const { formatMessage } = useIntl();
  const reload = { label: formatMessage(Messages.reload), icon: <IconReload />, onPress: refresh };
  return (
    <ListPage componentId={componentId} title={<TaskHeader isTeam bundle={bundle} />} buttons={[reload]}>
      <TaskBrowser bundle={bundle} Board={TaskBoard} />
    </ListPage>
  );
}
