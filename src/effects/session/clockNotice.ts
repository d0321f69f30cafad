import { startStopwatch } from '@/services/dates/stopwatch';
import { getStore } from '@/services/store';
import { actions, type Id, type NotificationData } from '@/state';

type Channel = 'push' | 'realtime';

interface Notice {
  readonly id: string;
  readonly channel: Channel;
  readonly getAge: () => number;
}

/**
 * How much later the second notice of an event may arrive. A push can take a while; but if it was lost, the
 * next change of the record must not be mistaken for it.
 */
const TOGETHER_MS = 5 * 60_000;

/** Notices that have arrived on one channel, but not yet on the other. */
let unpaired: readonly Notice[] = [];

/** Each event is announced once on each channel, so a second notice on the same channel is a new event. */
function isHandledAlready(notice: Notice) {
  const recent = unpaired.filter(({ getAge }) => getAge() < TOGETHER_MS);
  const first = recent.find(({ id, channel }) => id === notice.id && channel !== notice.channel);
  unpaired = first ? recent.filter(other => other !== first) : [...recent, notice];
  return !!first;
}

/** Reloads the clock status after another device, or the service itself, has recorded a clock event. */
export function refreshClockStatus(channel: Channel, { data }: NotificationData) {
  const record = data?.data as { readonly id?: Id } | undefined;
  if (!record?.id || isHandledAlready({ id: String(record.id), channel, getAge: startStopwatch() })) return;
  const query = { timekeeperlog_id: record.id, isInitial: true };
  getStore().dispatch(actions.fetchClockedShiftStatusRequest(query));
}
