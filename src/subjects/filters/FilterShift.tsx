/*
 * Offers work shifts to choose from, each named with its hours. The reply passes through
 * firstOfEachKey on its way to FilterList. An effect copies the rows to a module variable, from
 * which the next opening can draw until its own rows arrive.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/lists';
import { usePages } from '@/records/usePages';
import { formatShiftHours, inBrackets } from '@/services/dates/shiftTimes';
import { type Id, selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { FilterList, type FilterProps } from './FilterList';
import { firstOfEachKey } from './firstOfEachKey';

interface WorkShift {
  readonly id: Id;
  readonly name?: string;
  readonly start_time: string;
  readonly end_time: string;
  readonly timezone?: string;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    FILTER_SHIFT: FilterProps<WorkShift>;
  }
}

const nameShift = (shift: WorkShift) => `${shift.name} ${inBrackets(formatShiftHours(shift))}`;

/**
 * Lives outside the component, so it outlasts a closed screen. The company is stored with the rows
 * because the two are only valid together.
 */
let kept: { readonly shop_id?: Id; readonly rows: readonly WorkShift[] } = { rows: [] };

/** While it loads it shows the rows of the last time, as long as the user stays in the same company. */
export default function FilterShift({
  params,
  ...props
}: FilterProps<WorkShift> & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const shop_id = useSelector(selectors.getUserOrganization)?.shop_id;
  const pages = usePages<'shift/list-shift', WorkShift>({
    path: 'shift/list-shift',
    query: params,
    isWhole: true,
    toRows: firstOfEachKey,
  });
  const { rows, loading } = pages;
  // Empty rows are skipped: the first render of a new opening has none yet and would wipe the
  // copy.
  useEffect(() => {
    if (rows.length) kept = { shop_id, rows };
  }, [rows, shop_id]);

  // Once loading ends, an empty reply shows as empty, not as the old rows.
  const shown = loading && !rows.length && kept.shop_id === shop_id ? kept.rows : rows;
  return (
    <FilterList
      {...props}
      title={formatMessage(Messages.work_shift)}
      pages={{ ...pages, rows: shown }}
      getItemName={nameShift}
    />
  );
}
