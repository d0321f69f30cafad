import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconReload } from '@/icons/attendance';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/tasks';
import { Pane } from '@/platform/navigation/Pane';
import { refresh } from '@/records/refresh';
import type { PropsOf } from '@/services/navigation';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { offerActions } from '@/ui/showActionSheet';
import { TaskBrowser } from './lists/TaskBrowser';
import { ProjectList } from './projects/ProjectList';
import { TaskHeader } from './TaskHeader';

/** The tab for tasks: the user's own ones, or the projects. */
export default function WorkTask({ componentId }: PropsOf<'WORK_TASK'>) {
  const { formatMessage } = useIntl();
  const [isTeam, setTeam] = useState(false);
  const choose = () =>
    offerActions([
      { label: Messages.private_task, onPress: () => setTeam(false) },
      { label: Messages.team_task, onPress: () => setTeam(true) },
    ]);
  const reload = { label: formatMessage(Lists.reload), icon: <IconReload />, onPress: refresh };
  return (
    <ListPage
      componentId={componentId}
      title={<TaskHeader isTeam={isTeam} onPress={choose} />}
      buttons={[reload]}
    >
      <View style={styles.panes}>
        <Pane isShown={!isTeam}>
          <TaskBrowser />
        </Pane>
        <Pane isShown={isTeam}>
          <ProjectList />
        </Pane>
      </View>
    </ListPage>
  );
}

const styles = StyleSheet.create({ panes: { flex: 1, overflow: 'hidden' } });
