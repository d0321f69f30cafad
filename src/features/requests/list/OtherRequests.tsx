import type { EmployeeRequest, RequestFilter } from '@/state';
import type { RequestDetailProps } from '../props';
import { RequestRows } from './RequestRows';
import { takeOut, useRequests } from './useRequests';

interface Props {
  /** Of the tab. */
  readonly id: string;
  readonly query: RequestFilter;
  readonly onRequestUpdated: NonNullable<RequestDetailProps['onRequestUpdated']>;
  readonly onReload: () => void;
}

/** The requests of a tab in which nothing can be selected. */
export function OtherRequests({ id, query, onRequestUpdated, onReload }: Props) {
  const pages = useRequests(id, query);
  function reload() {
    pages.reload();
    onReload();
  }
  return (
    <RequestRows
      pages={{ ...pages, reload }}
      onRequestUpdated={(request, refreshCounts) => {
        takeOut(pages, [request as EmployeeRequest]);
        onRequestUpdated(request, refreshCounts);
      }}
    />
  );
}
