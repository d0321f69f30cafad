import { theme } from '.';
import { isDarkColor } from './isDarkColor';

/** The colours of one meaning: for a dot or a stripe, and for a readable text on a light ground. */
export interface Tone {
  readonly mark: string;
  readonly text: string;
  readonly ground: string;
}

export const tones = {
  good: { mark: theme.ColorMalachite, text: theme.colorActive, ground: theme.colorActive20 },
  waiting: { mark: theme.ColorWarning, text: theme.colorPending, ground: theme.colorPending20 },
  bad: { mark: theme.colorError, text: theme.colorError, ground: theme.colorError20 },
  info: { mark: theme.colorPrimary, text: theme.colorPrimary, ground: theme.colorPrimary20 },
  special: { mark: theme.colorViolet100, text: theme.colorViolet100, ground: theme.colorViolet20 },
  quiet: { mark: theme.colorSecondaryLight, text: theme.colorNeutral60, ground: theme.colorNeutral10 },
} as const satisfies Record<string, Tone>;

const known: Readonly<Record<string, Tone>> = {
  '7ed321': tones.good,
  ffcb76: tones.waiting,
  ff0000: tones.bad,
  '6600ff': tones.special,
  '802000': tones.special,
  c4c4c4: tones.quiet,
  '666666': { ...tones.quiet, mark: theme.colorNeutral40 },
};

/** The tone that a colour sent by the service stands for. One without a meaning is used as it is. */
export function toneOf(color: string | null | undefined): Tone {
  if (!color) return tones.quiet;
  const text = isDarkColor(color) ? theme.white : theme.colorSecondary;
  return known[color.replace('#', '').toLowerCase()] ?? { mark: color, text, ground: color };
}
