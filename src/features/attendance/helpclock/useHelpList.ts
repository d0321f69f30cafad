import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as Lists } from '@/messages/lists';
import { useStored } from '@/records/stored';
import { usePages } from '@/records/usePages';
import { toServerTime } from '@/services/dates';
import { gotoRoute } from '@/services/navigation';
import { notify } from '@/services/reporting/crashReporter';
import type { ReplyOf } from '@/services/rest/endpoints';
import { getRequest } from '@/services/rest/restClient';
import { type Id, selectors } from '@/state';
import { type StaffFilters, scopeOf } from '@/subjects/employees/staffScope';
import { firstOfEachKey } from '@/subjects/filters/firstOfEachKey';
import { type FilterSelection, type Item, namesOf } from '@/subjects/filters/kinds';
import { fold } from '@/ui/lists/fold';
import { useSearch } from '@/ui/lists/useSearch';
import { useTicking } from '@/ui/useTicking';
import type { WorkingShift } from '../props';

/** A kind of shift, as it is chosen. */
export interface ChosenShift {
  readonly id: Id;
  readonly shift_id?: Id;
  readonly shift_key?: string;
  readonly name?: string;
  readonly timezone?: string;
}

type Flags = NonNullable<NonNullable<ReplyOf<'GET', typeof path>>['meta']>;

const path = 'employee/on-working';

const shifts = {
  name: Lists.work_shift,
  api: 'shift/list-shift' as const,
  notPaging: true,
  standizeResponse: firstOfEachKey<Item>,
};

/** The day that the service has by now. It lists and clocks the people of that one only. */
const readDay = () => toServerTime(new Date()).slice(0, 'YYYY-MM-DD'.length);

/**
 * Those who work a shift today, narrowed by search and filter. They stay after midnight, as who works at night is clocked
 * out in the morning, until another list is asked for.
 */
export function useHelpList() {
  const organization = useSelector(selectors.getUserOrganization);
  const [shift, setShift] = useState<ChosenShift>();
  const [chosen, setChosen] = useState<StaffFilters>({});
  const filters = { ...chosen, ...scopeOf(organization) };
  /** By query, because the answer to an earlier one may come last. */
  const [read, setRead] = useState<Readonly<Record<string, Flags>>>({});
  const { text, isTyping, onSearch } = useSearch();
  /** Whose people are listed. */
  const [day, setDay] = useState(readDay);
  const moveOn = () => setDay(readDay());
  /** For a tap: midnight may have passed since the page was drawn. */
  const hasEnded = () => day !== readDay();
  const isOver = useTicking(hasEnded);
  const scope = {
    shop_id: organization?.shop_id ?? '',
    region_id: filters.region?.id ?? '',
    branch_id: filters.branch?.id ?? '',
    position_id: '',
    department_id: filters.department?.id ?? '',
    'filter[name]': text,
  };
  const marks = { is_help_check_shift: 1, is_from_admin: 1 };
  const query = { ...scope, ...marks, shift_key: shift?.shift_key };
  const key = JSON.stringify(query);
  const { rows, isStale, ...list } = usePages({
    path: isOver ? undefined : shift && path,
    query,
    list: day + key,
    toRows({ items = [], meta = {} }) {
      if (items.length) setRead(held => ({ ...held, [key]: meta }));
      return items;
    },
    kind: 'employeeShift',
  });
  // Those of another shift would stand below the name of this one, to be ticked.
  const listed = isStale ? [] : rows;
  // There is nobody to keep.
  if (isOver && !listed.length) moveOn();

  /** The service no longer searches those of a day that has ended. */
  const isFound = ({ employee }: WorkingShift) => !isOver || fold(employee?.name ?? '').includes(fold(text));
  const pages = {
    ...list,
    reload: isOver ? moveOn : list.reload,
    isStale: false,
    rows: listed.filter(isFound),
  };

  /** After a single tick its row is already right, but the boxes for all may not be. */
  const readFlags = () =>
    getRequest(path, { ...query, page: 1 }, { quiet: true })
      .then(({ data }) => setRead(held => ({ ...held, [key]: data?.meta ?? {} })))
      .catch(notify);
  useStored('employeeShift', ({ record }) => record && shift && !isOver && readFlags());

  function choose(kind?: ChosenShift) {
    setShift(kind);
    moveOn();
  }
  const openFilter = () =>
    gotoRoute('GENERAL_FILTER', {
      parents: ['region', 'branch', 'department', 'shifts'],
      customData: { shifts },
      selectedData: { ...filters, shifts: shift && { ...shift } },
      onFilter({ region, branch, department, shifts: kind }: FilterSelection) {
        setChosen({ region, branch, department } as StaffFilters);
        choose((kind as unknown as ChosenShift) ?? shift);
      },
    });

  /** Nobody may be clocked who isn't in the list. */
  const isCurrent = !isTyping && pages.loading !== 'first' && pages.failure?.load !== 'first';
  const flags = isCurrent ? read[key] : undefined;
  const filteredBy = namesOf({ ...chosen });
  return {
    shift,
    setShift: choose,
    scope,
    isOver,
    hasEnded,
    isCurrent,
    flags,
    pages,
    onSearch,
    openFilter,
    filteredBy,
  };
}

export type HelpList = ReturnType<typeof useHelpList>;
