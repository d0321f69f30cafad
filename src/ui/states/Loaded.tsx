import type { ReactNode } from 'react';
import type { Load } from '../useLoad';
import { EmptyState } from './EmptyState';
import { FailedLoad } from './FailedLoad';
import { GreyLines } from './GreyLines';

interface Props<T> {
  readonly load: Load<T>;
  readonly emptyLabel?: string;
  readonly children: (record: T) => ReactNode;
}

/** Draws what was loaded, and until then the wait or the failure. A later failure stands above the record. */
export function Loaded<T>({ load, emptyLabel, children }: Props<T>) {
  const { data, error, isLoading, retry } = load;
  if (data === undefined && isLoading) return <GreyLines />;
  if (data === undefined)
    return error ? <FailedLoad error={error} retry={retry} /> : <EmptyState emptyLabel={emptyLabel} />;
  return (
    <>
      {Boolean(error) && <FailedLoad isRow error={error} retry={retry} />}
      {children(data)}
    </>
  );
}
