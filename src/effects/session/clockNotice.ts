import { getStore } from '@/services/store';
import { actions, type Id, type NotificationData } from '@/state';

/** For a clock event that another device or the service itself has recorded. */
export function refreshClockStatus({ data }: NotificationData) {
  const record = data?.data as { readonly id?: Id } | undefined;
  if (!record?.id) return;
  const query = { timekeeperlog_id: record.id, isInitial: true };
  getStore().dispatch(actions.fetchClockedShiftStatusRequest(query));
}
