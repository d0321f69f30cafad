import type { ReactNode } from 'react';
import { Messages } from '@/messages/common';
import type { Load } from '@/records/useLoad';
import { isGone } from '@/services/rest/restError';
import { useIntl } from '../intl';
import { EmptyState } from './EmptyState';
import { FailedLoad } from './FailedLoad';
import { FailedReload } from './FailedReload';
import { GreyLines } from './GreyLines';

interface Props<T> {
  readonly load: Load<T>;
  /** The drawing of an empty state. */
  readonly icon?: ReactNode;
  readonly emptyLabel?: string;
  /** Shows a list or table without entries like a missing one. */
  readonly isList?: boolean;
  readonly children: (record: T) => ReactNode;
}

/** Draws what was loaded, and until then the wait or the failure. A later failure stands above the record. */
export function Loaded<T>({ load, icon, emptyLabel, isList, children }: Props<T>) {
  const { formatMessage } = useIntl();
  const { data, error, isLoading, retry } = load;
  if (data === undefined && isLoading) return <GreyLines />;
  if (data === undefined && isGone(error))
    return <EmptyState emptyLabel={formatMessage(Messages.no_longer_there)} />;
  if (data === undefined || (isList && Object.keys(Object(data)).length === 0))
    return error ? (
      <FailedLoad error={error} retry={retry} />
    ) : (
      <EmptyState icon={icon} emptyLabel={emptyLabel} />
    );
  return (
    <>
      {Boolean(error) && <FailedReload error={error} retry={retry} />}
      {children(data)}
    </>
  );
}
