import { StyleSheet, View } from 'react-native';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/tasks';
import { usePages } from '@/records/usePages';
import { gotoRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { AddButton, AddButtonRoom } from '@/ui/buttons/AddButton';
import { SearchBox } from '@/ui/fields/SearchBox';
import { useIntl } from '@/ui/intl';
import { PagedList } from '@/ui/lists/PagedList';
import { useSearch } from '@/ui/lists/useSearch';
import { EmptyState } from '@/ui/states/EmptyState';
import { ProjectRow } from './ProjectRow';
import { useProjectActions } from './useProjectActions';

/** The projects that the user can see. */
export function ProjectList() {
  const { formatMessage } = useIntl();
  const { text, onSearch } = useSearch();
  const projects = usePages({
    path: 'task-bundle/list',
    query: { type: 'project', keyword: text, page: undefined },
    isWhole: true,
    kind: 'project',
  });
  const { manages, offer, chooseIcon } = useProjectActions();
  return (
    <View style={styles.all}>
      <SearchBox onChangeText={onSearch} style={styles.search} />
      <PagedList
        pages={projects}
        empty={<EmptyState emptyLabel={formatMessage(text ? Lists.no_results : Messages.empty_projects)} />}
        footer={<AddButtonRoom />}
        renderRow={project => (
          <ProjectRow
            project={project}
            onIcon={manages(project) ? () => chooseIcon(project) : undefined}
            onMore={manages(project) ? () => void offer(project) : undefined}
            onPress={() => gotoRoute('TEAM_TASK_LIST', { bundle: project })}
          />
        )}
      />
      <AddButton
        label={formatMessage(Messages.create_project)}
        onPress={() => gotoRoute('CREATE_PROJECT', {})}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1, backgroundColor: theme.white },
  search: { paddingHorizontal: theme.space.page, paddingBottom: theme.space.label },
});
