import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/companyCalendar';

/** Keyed as in the service's addresses, in the order in which they are listed. */
export const eventTypes = {
  'interview-meeting': { name: Messages.schedule_interviews, tone: 'waiting' },
  birthday: { name: Messages.birthday_event, tone: 'good' },
  'business-trip': { name: Messages.sort_business_trip, tone: 'info' },
  onleave: { name: Common.onleave, tone: 'special' },
} as const;

export type EventType = keyof typeof eventTypes;
export const eventTypeKeys = Object.keys(eventTypes) as readonly EventType[];
