/*
 * Lists the shifts in one working state, page by page, and keeps the counts on the tabs in step
 * with them.
 */
import { useStored } from '@/records/stored';
import { type Query, usePages } from '@/records/usePages';
import { PagedList } from '@/ui/lists/PagedList';
import type { State } from './states';
import { WorkingRow } from './WorkingRow';

interface Props {
  readonly state: State;
  readonly query: Query;
  /** The counts on the tabs come with another call. */
  readonly onReload: () => void;
}

export function WorkingList({ state, query, onReload }: Props) {
  const pages = usePages({
    path: 'timesheet/api/v1/employee/who-is-working',
    host: 'API_DOMAIN',
    query: { type: state, ...query },
  });
  // Renews both, because rows without their counts would leave the tabs with old numbers.
  function reload(): undefined {
    pages.reload();
    onReload();
  }
  useStored('employeeShift', reload);
  // The list gets this `reload` in place of the one from `usePages`, so a reload from the list
  // renews the counts too.
  return <PagedList pages={{ ...pages, reload }} renderRow={item => <WorkingRow item={item} />} />;
}
