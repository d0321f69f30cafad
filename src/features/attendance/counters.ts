import type { Query } from '@/records/usePages';
import type { TextColor } from '@/theme';

/** Forgotten clock events cost pay, so they stand out. */
const missed: Readonly<Record<string, TextColor>> = {
  SOLAN_QUENCHECKIN: 'pending',
  SOLAN_QUENCHECKOUT: 'pending',
  SOLAN_QUENCHECKINOUT: 'error',
};

export const colorOf = (key: string) => missed[key] ?? 'secondary';

/** Whether a list of days is about forgotten clock events: it then shows the times that there are. */
export const isAboutMissed = (params: Query) => Object.keys(params).some(key => Object.hasOwn(missed, key));
