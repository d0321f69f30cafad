import { useStored } from '@/records/stored';
import type { RequestFilter } from '@/state';
import { RequestRows } from './RequestRows';
import { useRequests } from './useRequests';

interface Props {
  /** Of the tab. */
  readonly id: string;
  readonly query: RequestFilter;
  readonly onReload: () => void;
}

/** The requests of a tab in which nothing can be selected. */
export function OtherRequests({ id, query, onReload }: Props) {
  const pages = useRequests(id, query);
  // What was just decided may belong here by now.
  useStored('request', ({ record }) => record && pages.renew());
  function reload() {
    pages.reload();
    onReload();
  }
  return <RequestRows pages={{ ...pages, reload }} />;
}
