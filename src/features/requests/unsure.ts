import { perSession } from '@/services/session/perSession';

/** The ids of what was decided without an answer, on its page or in the list. It may have arrived. */
export const getUnsure = perSession(() => new Set<string>());
