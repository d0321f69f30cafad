import { perSession } from '@/services/session/perSession';
import type { EmployeeRequest } from '@/state';

/** By id: what was decided without an answer, on its page or in the list, and may have arrived. */
export const getUnsure = perSession(() => new Map<string, EmployeeRequest>());
