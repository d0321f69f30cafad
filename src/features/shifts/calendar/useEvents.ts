import { useState } from 'react';
import { useRefresh } from '@/records/refresh';
import { useLoad } from '@/records/useLoad';
import { dayjs } from '@/services/dates/dayjs';
import { getRequest } from '@/services/rest/restClient';
import { toDay } from '@/ui/calendar/period';
import { type CalendarEvent, toDays } from './events';
import { type EventType, eventTypeKeys } from './eventTypes';

/** "YYYY-MM" */
type Month = string;

async function fetchEvents(eventType: EventType, name: Month): Promise<readonly CalendarEvent[]> {
  const [year, month] = name.split('-').map(Number);
  const path = `calendar/${eventType}` as const;
  const { data } = await getRequest(path, { month, year }, { quiet: true });
  return (data?.items ?? []).flatMap(group => group.data ?? []).map(event => ({ ...event, eventType }));
}

const fetchMonth = async (month: Month) =>
  (await Promise.all(eventTypeKeys.map(type => fetchEvents(type, month)))).flat();

/** The events of all months that were needed so far. Each is read only once, until all that is open loads again. */
export function useEvents(months: readonly Month[]) {
  const [known] = useState(() => new Map<Month, readonly CalendarEvent[]>());
  useRefresh(() => known.clear());
  const load = useLoad(async () => {
    const missing = months.filter(month => !known.has(month));
    const loaded = await Promise.all(missing.map(async month => [month, await fetchMonth(month)] as const));
    for (const [month, events] of loaded) known.set(month, events);
    const loadedMonths = [...known.keys()].sort();
    const [first, last = first] = [loadedMonths[0], loadedMonths.at(-1)];
    const period = [`${first}-01`, toDay(dayjs.utc(last).endOf('month'))] as const;
    return { months: loadedMonths, days: toDays([...known.values()].flat(), period) };
  }, months.join());
  const isKnown = months.every(month => load.data?.months.includes(month));
  return { ...load, data: isKnown ? load.data?.days : undefined, held: load.data?.days };
}

export type Events = ReturnType<typeof useEvents>;
