/*
 * Grades a score by the first threshold it passes, so the order matters: 100, then 80 to 99, 50 to
 * 79, and below.
 */
import { theme } from '@/theme';
import { tones } from '@/theme/tones';

/** The colours of a security score from 0 to 100. */
export function levelOf(score: number) {
  if (score > 99) return { mark: theme.colorPrimary, tone: 'info' } as const;
  if (score > 79) return { mark: '#FFC888', tone: { color: '#FFC888' } } as const;
  return score > 49
    ? ({ mark: tones.waiting.text, tone: 'waiting' } as const)
    : ({ mark: tones.bad.text, tone: 'bad' } as const);
}
