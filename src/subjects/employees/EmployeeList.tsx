/*
 * Lays out the search box, the filter button and the rows for a list whose state lives in
 * `useEmployeeList`. Typing and presses go back to that hook, which loads pages and keeps the
 * selection; nothing is stored here. The caller creates the hook's result and passes it in with
 * the props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconFilterButton } from '@/icons/lists';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/lists';
import { isSameId } from '@/state/rows';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { SearchBox } from '@/ui/fields/SearchBox';
import { useIntl } from '@/ui/intl';
import { PagedList } from '@/ui/lists/PagedList';
import { EmptyState } from '@/ui/states/EmptyState';
import { EmployeeRow } from './EmployeeRow';
import type { EmployeeListProps, useEmployeeList } from './useEmployeeList';

/**
 * The props should be the same ones that `useEmployeeList` was given. `multiSelect`, for example,
 * draws checkboxes here, but makes a press select somebody there.
 */
interface Props extends EmployeeListProps {
  /**
   * Comes from outside so that its owner can also call `finish`, which this component doesn't do.
   */
  readonly list: ReturnType<typeof useEmployeeList>;
  readonly header?: ReactNode;
}

/**
 * The dot shows that a region, branch or department narrows the list, whether the user or their
 * role set it.
 */
function FilterButton({ isOn, open }: { readonly isOn: boolean; readonly open: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <Pressable aria-label={formatMessage(Messages.filter)} aria-pressed={isOn} onPress={open}>
      <IconFilterButton width={48} height={48} />
      {isOn && <View style={styles.dot} />}
    </Pressable>
  );
}

/** Draws the list that `useEmployeeList` manages. */
export function EmployeeList({ list, header, ...props }: Props) {
  const { formatMessage } = useIntl();
  const { excludes, multiSelect, isNormalList, isViewList } = props;
  // Destructured here, or every row would render again with each page that arrives.
  const { isChosen, onPress } = list;
  // The text for a list that is empty by itself. If a search or filter is on, `nobody_found` takes
  // its place.
  const none = isNormalList || isViewList ? Common.no_service : Messages.no_employees;
  // A read-only list has no search bar, and one with its own `api` or `params` has no filter
  // button. Excluded people stay in the loaded pages; only their rows are left out.
  return (
    <View style={styles.all}>
      {!isViewList && (
        <View style={styles.bar}>
          <SearchBox onChangeText={list.onSearch} style={styles.search} />
          {list.filter && <FilterButton {...list.filter} />}
        </View>
      )}
      <PagedList
        pages={list.pages}
        header={header}
        empty={<EmptyState emptyLabel={formatMessage(list.isNarrowed ? Messages.nobody_found : none)} />}
        renderRow={employee =>
          excludes?.some(({ user_id }) => isSameId(user_id, employee.id)) ? null : (
            <EmployeeRow
              employee={employee}
              isChosen={isChosen(employee)}
              onPress={() => onPress(employee)}
              {...{ multiSelect, isNormalList, isViewList }}
            />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card, padding: theme.space.page },
  search: { flex: 1 },
  dot: {
    position: 'absolute',
    top: -3,
    right: -3,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: theme.white,
    backgroundColor: theme.colorError,
  },
});
