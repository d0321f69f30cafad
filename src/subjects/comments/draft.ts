import type { Id } from '@/state';

export interface Person {
  readonly id: Id;
  readonly name: string;
}

interface Mention extends Person {
  /** Where "@" and the name stand in the text. */
  readonly start: number;
}

/** A comment while it is being written. */
export interface Draft {
  readonly text: string;
  /** In the order in which they were chosen. */
  readonly mentions: readonly Mention[];
}

export const noDraft: Draft = { text: '', mentions: [] };

const endOf = ({ start, name }: Mention) => start + 1 + name.length;

/** Takes over what was typed. Mentions move with the text; one that was typed into is only text from then on. */
export function type({ text, mentions }: Draft, next: string): Draft {
  const shorter = Math.min(text.length, next.length);
  let from = 0;
  while (from < shorter && text[from] === next[from]) from++;
  let after = 0;
  while (after < shorter - from && text.at(-1 - after) === next.at(-1 - after)) after++;
  const to = text.length - after;
  const shift = next.length - text.length;
  const kept = mentions.flatMap(mention => {
    if (endOf(mention) <= from) return mention;
    return mention.start >= to ? { ...mention, start: mention.start + shift } : [];
  });
  return { text: next, mentions: kept };
}

const WANTED = /(^|\s)@(\S*)$/;

/** The beginning of a name, if the text ends in "@" and such a word. */
export const getWanted = ({ text, mentions }: Draft) =>
  mentions.some(mention => endOf(mention) === text.length)
    ? ''
    : (WANTED.exec(text)?.[2]?.replaceAll('@', '') ?? '');

/** Puts the person in the place of the word that was typed to find them. */
export function mention(draft: Draft, { id, name }: Person): Draft {
  const found = WANTED.exec(draft.text);
  if (!found) return draft;
  const start = found.index + (found[1]?.length ?? 0);
  const mentions = [...draft.mentions, { id, name, start }];
  return { text: `${draft.text.slice(0, start)}@${name} `, mentions };
}

/** The text as the service keeps it: numbers in the place of people, whose ids follow in that order. */
export function toRaw({ text, mentions }: Draft) {
  const mention_ids = [...new Set(mentions.map(({ id }) => id))];
  const fromTheEnd = [...mentions].sort((one, other) => other.start - one.start);
  /** Somebody may type "{0}" too. With an invisible sign in it, it doesn't become a name. */
  const plain = (typed: string) => (mentions.length ? typed.replace(/\{(?=\d+\})/g, '{\u2060') : typed);
  let rest = text;
  let raw = '';
  for (const one of fromTheEnd) {
    raw = `{${mention_ids.indexOf(one.id)}}${plain(rest.slice(endOf(one)))}${raw}`;
    rest = rest.slice(0, one.start);
  }
  return { content: (plain(rest) + raw).replaceAll('\n', '<br/>'), mention_ids };
}
