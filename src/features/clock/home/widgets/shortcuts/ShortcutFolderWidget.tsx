import { useSelector } from 'react-redux';
import { useLoad } from '@/records/useLoad';
import { selectors } from '@/state';
import { countRequests } from './countRequests';
import { ShortcutFolder } from './ShortcutFolder';
import { shortcuts, toRequests } from './shortcuts';

interface Props {
  readonly today: string;
  readonly reloadCount: number;
}

export function ShortcutFolderWidget({ today, reloadCount }: Props) {
  const rights = useSelector(selectors.getPrivilege)?.keys;
  const open = shortcuts.filter(({ privilegeKey }) => rights?.[privilegeKey]);
  const counts = open.includes(toRequests);
  const requestTabs = useLoad(
    async () => (counts ? countRequests(today) : undefined),
    [today, reloadCount, counts].join(' '),
  );
  return open.length > 0 ? <ShortcutFolder shortcuts={open} requestTabs={requestTabs} /> : null;
}
