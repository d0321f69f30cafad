import { readdirSync } from 'node:fs';
import type { IncomingHttpHeaders } from 'node:http';
import { join } from 'node:path';
import { mergeTables } from '../../src/platform/mergeTables';

/** What the service itself says, in Vietnamese and English. An ellipsis stands for what the code fills in. */
const words = mergeTables(
  readdirSync(join(__dirname, 'words')).map(
    (file): Readonly<Record<string, string>> => require(`./words/${file}`).words,
  ),
);

const escapePattern = (text: string) => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&');
const patterns = Object.entries(words)
  .filter(([vietnamese]) => vietnamese.includes('…'))
  .map(([vietnamese, english]) => ({
    pattern: new RegExp(`^${vietnamese.split('…').map(escapePattern).join('(.+)')}$`, 's'),
    english: english.split('…'),
  }));

/** The app names its language. Pages that are opened in a browser have that of the browser. */
export const isEnglish = ({ lang, 'accept-language': wanted = '' }: IncomingHttpHeaders) =>
  !String(lang ?? wanted).startsWith('vi');

/** Undefined for all that the service doesn't say itself: names, and what people wrote. */
export function toEnglish(text: string) {
  if (Object.hasOwn(words, text)) return words[text];
  for (const { pattern, english } of patterns) {
    const filled = pattern.exec(text)?.slice(1);
    if (filled) return english.map((part, at) => part + (filled[at] ?? '')).join('');
  }
}

/** Invisible. It stands between the words of what people wrote if the service says the same. */
const MARK = '\u2060';

/** What somebody wrote, or the name of something. It is never translated. */
export const quote = (text: string) =>
  toEnglish(text) === undefined ? text : text.replaceAll(/ |$/g, `${MARK}$&`);

export const toJson = (value: unknown, inEnglish: boolean) =>
  JSON.stringify(value, (_, part) => {
    if (typeof part !== 'string') return part;
    return ((inEnglish && toEnglish(part)) || part).replaceAll(MARK, '');
  });
