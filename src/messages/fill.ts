export type MessageValues = Readonly<Record<string, string | number>>;

/** Part of a text. Within the branches of a plural, `count` is what stands for `#`. */
type Part = (values: MessageValues, count: string) => string;

function getValue(values: MessageValues, name: string) {
  const value = Object.hasOwn(values, name) ? values[name] : undefined;
  if (value === undefined) throw new Error(`No value for ${name}`);
  return value;
}

/** Hermes has no plural rules, and two languages don't need any. */
const getCategory = (locale: string, count: number) => (locale === 'en' && count === 1 ? 'one' : 'other');

/**
 * Reads the ICU message syntax, as far as texts use it: `{name}`, `{n, plural, =0 {…} one {…} other {…}}`, and
 * apostrophes around braces that are meant literally.
 */
function parse(text: string, locale: string): Part {
  let at = 0;
  function take(pattern: RegExp) {
    const found = new RegExp(pattern, 'y');
    found.lastIndex = at;
    const match = found.exec(text);
    if (match) at = found.lastIndex;
    return match;
  }
  function need(pattern: RegExp) {
    const [all, part = all] = take(pattern) ?? [];
    if (part === undefined) throw new Error(`Malformed at ${at}: ${text}`);
    return part;
  }

  function readPlural(name: string): Part {
    const branches = new Map<string, Part>();
    while (!take(/\s*\}/)) {
      branches.set(need(/\s*(=\d+|[a-z]+)\s*\{/), readParts(true));
      need(/\}/);
    }
    return values => {
      const count = Number(getValue(values, name));
      const branch =
        branches.get(`=${count}`) ?? branches.get(getCategory(locale, count)) ?? branches.get('other');
      if (!branch) throw new Error(`No branch for ${count}: ${text}`);
      return branch(values, new Intl.NumberFormat(locale).format(count));
    };
  }

  function readValue(): Part {
    const name = need(/\{\s*([^\s{},]+)\s*/);
    if (take(/,\s*plural\s*,/)) return readPlural(name);
    need(/\}/);
    return values => String(getValue(values, name));
  }

  function readParts(inPlural: boolean): Part {
    const parts: Part[] = [];
    while (at < text.length && text[at] !== '}') {
      const quoted = take(inPlural ? /'([{}#](?:''|[^'])*)'?/ : /'([{}](?:''|[^'])*)'?/)?.[1];
      const plain = (quoted ?? take(/''|[^{}#]/)?.[0])?.replaceAll("''", "'");
      if (plain !== undefined) parts.push(() => plain);
      else if (take(/#/)) parts.push((_, count) => (inPlural ? count : '#'));
      else parts.push(readValue());
    }
    return (values, count) => parts.map(part => part(values, count)).join('');
  }

  const whole = readParts(false);
  if (at < text.length) throw new Error(`Malformed at ${at}: ${text}`);
  return whole;
}

const parsed = new Map<string, Part>();

/** The text with its values filled in; undefined if it is malformed or a value is missing. */
export function fill(text: string | undefined, locale: string, values: MessageValues): string | undefined {
  if (!text) return undefined;
  try {
    const key = `${locale} ${text}`;
    const whole = parsed.get(key) ?? parse(text, locale);
    parsed.set(key, whole);
    return whole(values, '');
  } catch {
    return undefined;
  }
}
