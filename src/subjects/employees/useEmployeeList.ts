import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/lists';
import { loadScreen } from '@/platform/navigation';
import { useStored } from '@/records/stored';
import { type Query, usePages } from '@/records/usePages';
import { gotoRoute } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { type Path, uncheckedPath } from '@/services/rest/endpoints';
import { type Employee, type Id, type Organization, selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { useSearch } from '@/ui/lists/useSearch';
import { useSelection } from '@/ui/lists/useSelection';
import { type StaffFilters, scopeOf } from './staffScope';

/** The props of all lists of employees, whether people are only shown or also selected. */
export interface EmployeeListProps {
  /** Lists others than all employees. `api` and `params` turn filters off. */
  readonly api?: Path;
  readonly params?: Query;
  /** Added to the query, and overrides it. */
  readonly extraParams?: Query;
  readonly is_only_branch?: unknown;
  /** Passed on to the filter screen. */
  readonly showPositionFilterOnly?: unknown;
  /** The whole list may come in one reply. */
  readonly onePage?: boolean;
  readonly selectedRegion?: StaffFilters['region'];
  readonly selectedBranch?: StaffFilters['branch'];
  readonly selectedDepartment?: StaffFilters['department'];
  readonly selectedPosition?: StaffFilters['position'];
  /** People to leave out. */
  readonly excludes?: readonly { readonly user_id?: Id }[];
  /** Called with the pressed employee. Whoever opened the list has to close it. */
  readonly onItemSelect?: (employee: Employee) => void;
  readonly multiSelect?: boolean;
  readonly selectedEmployees?: readonly Employee[];
  /** The last selected employee can't be deselected. */
  readonly keepTheLastItem?: boolean;
  /** Called with the selected employees, sorted by id. */
  readonly onMultiSelectDone?: (employees: readonly Employee[]) => void;
  /** Only for choosing somebody: without invitations and phone buttons. */
  readonly isNormalList?: boolean;
  /** Read-only. */
  readonly isViewList?: boolean;
}

const idOf = (place?: { readonly id?: Id }) => place?.id ?? '';

function toQuery(props: EmployeeListProps, filters: StaffFilters, text: string, organization?: Organization) {
  const { api, params, is_only_branch, extraParams } = props;
  if (api || params) return { ...params, keyword: text, 'filter[name]': text };
  return {
    shop_id: organization?.shop_id ?? '',
    region_id: idOf(filters.region),
    branch_id: idOf(filters.branch),
    position_id: idOf(filters.position),
    department_id: idOf(filters.department),
    'filter[name]': text,
    ...(is_only_branch ? { is_only_branch: 1 } : {}),
    ...extraParams,
  };
}

/** The employees that the user may see, with search, filters and selection. */
export function useEmployeeList(props: EmployeeListProps) {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  const { text, onSearch } = useSearch();
  const [chosenFilters, setFilters] = useState<StaffFilters>({
    region: props.selectedRegion,
    branch: props.selectedBranch,
    department: props.selectedDepartment,
    position: props.selectedPosition,
  });
  const filters = { ...chosenFilters, ...scopeOf(organization) };
  const pages = usePages({
    path: uncheckedPath<readonly Employee[]>(props.api ?? 'employee/list'),
    query: toQuery(props, filters, text, organization),
    isWhole: props.onePage && 'unless paged',
    kind: 'employee',
  });
  const hasFilter = !(props.api || props.params);
  useEffect(() => {
    if (hasFilter) void loadScreen('GENERAL_FILTER');
  }, [hasFilter]);

  const selection = useSelection<Employee>(props.selectedEmployees, ({ id }) => id);
  function toggle(employee: Employee) {
    if (props.keepTheLastItem && selection.chosen.length === 1 && selection.has(employee))
      return showBriefMessage(formatMessage(Messages.delete_last_project_manager));
    selection.toggle(employee);
  }

  function onPress(employee: Employee) {
    if (props.multiSelect) return toggle(employee);
    if (props.onItemSelect) return props.onItemSelect(employee);
    gotoRoute('ADD_EMPLOYEE', { employee });
  }

  const { region, branch, department, position } = filters;
  const shown = Object.entries({ region, branch, department }).filter(([, place]) => place?.id);
  const openFilter = () =>
    gotoRoute('GENERAL_FILTER', {
      parents: ['region', 'branch', 'department'],
      selectedData: Object.fromEntries(shown),
      is_only_branch: props.is_only_branch,
      showPositionFilterOnly: props.showPositionFilterOnly,
      onFilter: (chosen: StaffFilters) =>
        setFilters({ region: chosen.region, branch: chosen.branch, department: chosen.department, position }),
    });
  const filter = hasFilter ? { isOn: shown.length > 0, open: openFilter } : undefined;
  const isNarrowed = text !== '' || Boolean(filter?.isOn);
  // Who was moved elsewhere may not belong here any more.
  useStored('employee', ({ how }) => {
    if (how === 'changed' && isNarrowed) pages.renew();
  });

  return {
    pages,
    onSearch,
    onPress,
    isNarrowed,
    isChosen: selection.has,
    /** Reports the selected employees to `onMultiSelectDone`. */
    finish: () =>
      props.onMultiSelectDone?.(
        [...selection.chosen].sort((one, other) => Number(one.id) - Number(other.id)),
      ),
    filter,
  };
}
