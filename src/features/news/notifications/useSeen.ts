import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch } from 'react-redux';
import type { Pages, Query } from '@/records/usePages';
import { getComponentId } from '@/services/navigation';
import { markAllNotifications } from '@/services/notifications';
import { actions, type NotificationItem } from '@/state';
import { useReappearance } from '@/ui/useReappearance';

/** The next visit begins with these, until the service has sent the current ones. */
const KEPT = 20;

export interface Shown {
  readonly componentId: string;
  /** No other tab hides the list. */
  readonly isShown: boolean;
  /** Undefined as long as nobody has filtered the list. */
  readonly filter?: Query;
}

/**
 * Messages count as read once their first page has been there to see. They look new until they load again, but not at
 * the next visit.
 */
export function useSeen({ componentId, isShown, filter }: Shown, pages: Pages<NotificationItem>) {
  const { rows, loading, failure, isStale } = pages;
  const dispatch = useDispatch();
  const isCurrent = !filter && !loading && !failure && !isStale;
  /** Undefined until the service has been told. */
  const seen = useRef<readonly NotificationItem[]>(undefined);

  const keep = useEffectEvent(() => {
    if (!isCurrent) return;
    const items = rows
      .slice(0, KEPT)
      .map(item => (seen.current?.includes(item) ? { ...item, is_read: 1 } : item));
    dispatch(actions.getListDataNotificationSuccess({ items }));
  });
  useEffect(() => keep(), [rows]);

  /** Once a visit only: people may set some back to unread. */
  const see = useEffectEvent(async () => {
    if (seen.current || !isCurrent || !isShown || getComponentId() !== componentId) return;
    seen.current = [];
    try {
      await markAllNotifications();
    } catch {
      seen.current = undefined;
      return;
    }
    seen.current = rows;
    keep();
    dispatch(actions.getNumberOfNotification());
  });
  useEffect(() => void see(), [isCurrent, isShown]);
  useReappearance(componentId, () => void see());
}
