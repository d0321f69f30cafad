import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/tasks';
import { useRefresh } from '@/records/refresh';
import { gotoRoute } from '@/services/navigation';
import { actions, selectors } from '@/state';
import { theme } from '@/theme';
import { AddButton } from '@/ui/buttons/AddButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { SearchBox } from '@/ui/fields/SearchBox';
import { useIntl } from '@/ui/intl';
import { FilterIcon } from '@/ui/lists/FilterIcon';
import { useFolds } from '@/ui/lists/groups';
import { useSearch } from '@/ui/lists/useSearch';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailedReload } from '@/ui/states/FailedReload';
import type { ProjectTasksProps, TaskChoice } from '../props';
import type { BoardProps } from './BoardProps';
import { GroupedTasks } from './GroupedTasks';
import { TaskCalendar } from './TaskCalendar';
import { useFollowing } from './useFollowing';
import { useSections } from './useSections';
import { useTaskFilter } from './useTaskFilter';
import { useTaskGroups } from './useTaskGroups';
import { type TaskView, ViewSwitch } from './ViewSwitch';

interface Props extends Partial<ProjectTasksProps> {
  /** Shows the groups of a project side by side. */
  readonly Board?: ComponentType<BoardProps>;
}

/** The tasks of a project or, without one, the user's own: searched, filtered, ticked and added to. */
export function TaskBrowser({ bundle, Board }: Props) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const [view, setView] = useState<TaskView>('list');
  const { text, onSearch } = useSearch();
  const filter = useTaskFilter(bundle?.id);
  const query = text ? { ...filter.query, is_all: 1, keyword: text } : filter.query;
  const groups = useTaskGroups(query, bundle?.id);
  /** What the user may do with the tasks can have changed too. */
  function reload() {
    groups.reload();
    dispatch(actions.getListBundleRequest());
  }
  const list = { ...groups, reload };
  useRefresh(reload);
  useFollowing(list, bundle?.id);
  useEffect(() => {
    dispatch(actions.getListBundleRequest());
    dispatch(actions.getListLabelRequest());
  }, [dispatch]);

  // The one hit of a search could lie below many empty groups.
  const listed = (list.groups ?? []).filter(({ items }) => !text || items.length > 0);
  // Here, or they would open again after a look at another view.
  const folds = useFolds(listed.map(({ id, items }) => ({ key: String(id), rows: items })));
  const hasTasks = list.groups?.some(({ items }) => items.length > 0);
  const sections = useSections(bundle?.id, list);
  const rights = useSelector(selectors.getBundlePermission)?.[bundle?.id ?? ''];
  const create = (status?: TaskChoice) => gotoRoute('NEW_TASK', { bundle, status });
  const mayCreate = Boolean(rights?.['create-task']);

  function choose(next: TaskView) {
    if (view === 'calendar' && next !== view) list.shorten();
    setView(next);
  }
  const empty = <EmptyState emptyLabel={formatMessage(text ? Lists.no_results : Messages.empty_task)} />;
  return (
    <View style={styles.all}>
      <View style={styles.bar}>
        <ViewSwitch
          views={Board ? ['list', 'calendar', 'board'] : ['list', 'calendar']}
          current={view}
          onChoose={choose}
        />
        <View style={styles.choice}>
          <SearchBox
            placeholder={formatMessage(Messages.placeholder_taskname)}
            onChangeText={onSearch}
            style={styles.search}
          />
          <IconButton label={formatMessage(Lists.filter)} onPress={filter.open}>
            <FilterIcon isOn={filter.isOn} />
          </IconButton>
        </View>
      </View>
      {Boolean(list.error) && hasTasks && <FailedReload error={list.error} retry={reload} />}
      {view === 'calendar' && <TaskCalendar list={list} empty={empty} />}
      {view === 'list' && (
        // A new section is empty, so that a search would hide it.
        <GroupedTasks
          list={list}
          sections={text ? { ...sections, add: undefined } : sections}
          folds={folds}
          empty={empty}
        />
      )}
      {view === 'board' && Board && (
        <Board list={list} sections={sections} onCreate={mayCreate ? create : undefined} />
      )}
      {(mayCreate || !rights) && (
        <AddButton label={formatMessage(Messages.create_task)} onPress={() => create(list.groups?.[0])} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1, backgroundColor: theme.white },
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: theme.space.label,
    paddingLeft: theme.space.page,
    paddingRight: theme.space.label,
    paddingBottom: theme.space.label,
    borderBottomWidth: 1,
    borderColor: theme.colorNeutral10,
  },
  // On small phones, it takes a line of its own.
  choice: { flex: 1, minWidth: 220, flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  search: { flex: 1 },
});
