import { getStore } from '@/services/store';
import { actions, type Id, type NotificationData } from '@/state';

type Channel = 'push' | 'realtime';

interface Notice {
  readonly id: string;
  readonly channel: Channel;
  readonly at: number;
}

/** A push may take a while, and a lost one must not be waited for when the record changes again. */
const TOGETHER_MS = 5 * 60_000;

let unpaired: readonly Notice[] = [];

/** Each channel tells of an event once: a second notice on the same one is another event. */
function isToldAlready(notice: Notice) {
  const recent = unpaired.filter(({ at }) => notice.at - at < TOGETHER_MS);
  const first = recent.find(({ id, channel }) => id === notice.id && channel !== notice.channel);
  unpaired = first ? recent.filter(other => other !== first) : [...recent, notice];
  return !!first;
}

/** For a clock event that another device or the service itself has recorded. */
export function refreshClockStatus(channel: Channel, { data }: NotificationData) {
  const record = data?.data as { readonly id?: Id } | undefined;
  if (!record?.id || isToldAlready({ id: String(record.id), channel, at: Date.now() })) return;
  const query = { timekeeperlog_id: record.id, isInitial: true };
  getStore().dispatch(actions.fetchClockedShiftStatusRequest(query));
}
