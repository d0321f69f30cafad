import { fill, type MessageValues } from './fill';

export const appLocales = ['en', 'vi'] as const;
type Locale = (typeof appLocales)[number];
export const DEFAULT_LOCALE: Locale = 'en';

/** A text in both languages. Code passes the entry itself, never its id. */
export interface MessageEntry {
  readonly id: string;
  readonly defaultMessage: string;
  readonly vi?: string;
}

export interface MessageCatalog {
  readonly locale: string;
  formatMessage(entry: MessageEntry, values?: MessageValues): string;
}

/**
 * The texts of one area in both languages, side by side: `close: ['Close', 'Đóng']`. If the Vietnamese text
 * is empty, the English one is shown.
 */
export function texts<K extends string>(
  table: {
    readonly [P in K]: readonly [english: string, vietnamese: string];
  },
) {
  const entries = {} as Record<K, MessageEntry>;
  for (const id in table) {
    const [defaultMessage, vi] = table[id];
    entries[id] = { id, defaultMessage, vi };
  }
  return entries as Readonly<Record<K, MessageEntry>>;
}

/** The text for an id that comes as data, if the table has one. */
export const findText = (table: Readonly<Record<string, MessageEntry>>, id: unknown) =>
  typeof id === 'string' && Object.hasOwn(table, id) ? table[id] : undefined;

export function createCatalogue(locale: string): MessageCatalog {
  return {
    locale,
    formatMessage({ id, defaultMessage, vi }, values) {
      const translated = locale === 'vi' ? vi : undefined;
      const plain = translated || defaultMessage || id;
      if (!values || Object.keys(values).length === 0) return plain;
      return fill(translated, locale, values) ?? fill(defaultMessage, DEFAULT_LOCALE, values) ?? plain;
    },
  };
}

let held = createCatalogue(DEFAULT_LOCALE);
type Follower = (catalogue: MessageCatalog) => void;
const followers: Follower[] = [];

/** The catalogue for code outside of components. It is set at the start, once the language is known. */
export const getIntl = () => held;
export const setIntl = (catalogue: MessageCatalog) => {
  held = catalogue;
  for (const follow of followers) follow(catalogue);
};

/** For libraries with a language of their own: calls `follow` now and whenever the language changes. */
export function followIntl(follow: Follower) {
  followers.push(follow);
  follow(held);
}
