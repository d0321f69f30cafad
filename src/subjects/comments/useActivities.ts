import { usePages } from '@/records/usePages';
import type { Discussed } from './comment';

/** The comments and changes of a record, newest first: `put` adds one that was just sent. */
export const useActivities = ({ source, id = '' }: Discussed) =>
  usePages({ path: 'comment/list', query: { object_id: id, source } });
