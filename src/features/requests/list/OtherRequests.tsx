import { useStored } from '@/records/stored';
import { RequestRows } from './RequestRows';
import type { Listing } from './useRequestFilter';
import { useRequests } from './useRequests';

interface Props {
  /** Of the tab. */
  readonly id: string;
  readonly listing: Listing;
  readonly onReload: () => void;
}

/** The requests of a tab in which nothing can be selected. */
export function OtherRequests({ id, listing, onReload }: Props) {
  const pages = useRequests(id, listing);
  // What was just decided may belong here by now.
  useStored('request', ({ record }) => record && pages.renew());
  function reload() {
    pages.reload();
    onReload();
  }
  return <RequestRows pages={{ ...pages, reload }} />;
}
