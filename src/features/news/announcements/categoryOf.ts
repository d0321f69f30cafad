import type { Unit } from '@/state';
import type { Information } from '../props';

/** The service names it in one of two ways. */
export const categoryOf = ({ category, cat_id, cat_name }: Information): Unit | undefined =>
  category ?? (cat_id === undefined ? undefined : { id: cat_id, name: cat_name });
