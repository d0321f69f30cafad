/*
 * Shows the rows of a single criterion, picked by the `list` prop. The `lists` table supplies a
 * title and either a path to fetch from or a function that builds the rows on the device, while
 * request types arrive through `data`. usePages turns these into pages, and FilterList draws them
 * and reports the choice to the opener through the props passed on to it.
 */
import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/lists';
import { usePages } from '@/records/usePages';
import { formatWithShopFormats } from '@/services/dates';
import type { Path } from '@/services/rest/endpoints';
import type { Employee, Unit } from '@/state';
import { useIntl } from '@/ui/intl';
import { FilterList, type FilterProps, type FilterRow } from './FilterList';

type RequestFilterProps = FilterProps<FilterRow> & {
  /** The request types to choose from. */
  readonly data: readonly FilterRow[];
};

interface TimeRow extends FilterRow {
  readonly id: number;
  readonly value: number;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    FILTER_REGION: FilterProps<Unit>;
    FILTER_BRANCH: FilterProps<Unit>;
    FILTER_EMPLOYEE: FilterProps<Employee>;
    FILTER_POSITION: FilterProps<Unit>;
    FILTER_DEPARTMENT: FilterProps<Unit>;
    FILTER_YEAR: FilterProps<TimeRow>;
    FILTER_MONTH: FilterProps<TimeRow>;
    FILTER_REQUEST: RequestFilterProps;
  }
}

const count = (length: number, toRow: (at: number) => TimeRow) =>
  Array.from({ length }, (_, at) => toRow(at));

/** This year and the nine before it. */
function listYears() {
  // Read at each call, not once when the module loads. In 2026 the rows run from 2026 down to
  // 2017.
  const now = new Date().getFullYear();
  return count(10, at => ({ id: now - at, name: String(now - at), value: now - at }));
}

const listMonths = () =>
  count(12, at => {
    // Months count from 1: at 0 the text '1' is parsed as a month number and written out as the
    // name of the first month.
    const name = formatWithShopFormats(String(at + 1), 'M').format('MMMM');
    return { id: at + 1, name, value: at + 1 };
  });

interface List {
  readonly title: MessageEntry;
  readonly path?: Path;
  /** Rows that don't have to be fetched. */
  readonly given?: () => readonly FilterRow[];
}

/**
 * `satisfies` checks the entries but keeps their keys, so the `list` prop accepts just these
 * names.
 */
const lists = {
  region: { title: Messages.region, path: 'region/list' },
  branch: { title: Messages.branch, path: 'branch/list' },
  employee: { title: Messages.employees, path: 'employee/list' },
  position: { title: Messages.position, path: 'position/list-position-v2' },
  department: { title: Messages.department, path: 'department/list' },
  year: { title: Messages.year, given: listYears },
  month: { title: Messages.month, given: listMonths },
  request: { title: Messages.request_list },
} satisfies Record<string, List>;

type Props = FilterProps<FilterRow> & {
  readonly list: keyof typeof lists;
  readonly data?: readonly FilterRow[];
  readonly componentId: string;
};

/** All filters by a single criterion. Each is registered as a screen of its own, with its `list`. */
export default function FilterScreen({ list, data, params, ...props }: Props) {
  const { formatMessage } = useIntl();
  const { title, path, given }: List = lists[list];
  // `params` come last and can override is_all. Without a path, year and month build their rows,
  // and request takes `data`, or an empty list if there is none.
  const pages = usePages<Path, FilterRow>({
    path,
    query: { is_all: 1, ...params },
    given: path ? undefined : (given?.() ?? data ?? []),
  });
  return <FilterList {...props} title={formatMessage(title)} pages={pages} />;
}
