import { dayjs } from '@/services/dates/dayjs';
import type { TextColor } from '@/theme';

interface Due {
  readonly is_done?: number | boolean;
  readonly deadline?: string | null;
}

/** The colour that shows how urgent a task is. */
export function taskColorByDate({ is_done, deadline }: Due, now = new Date()): TextColor {
  if (is_done) return 'active';
  const due = dayjs(deadline ?? null);
  if (due.isBefore(now)) return 'error';
  return due.isSame(now, 'day') ? 'pending' : 'neutral80';
}
