const signs = new Map([
  ['amp', '&'],
  ['lt', '<'],
  ['gt', '>'],
  ['quot', '"'],
  ['nbsp', ' '],
]);

/** By its name or by its number, which may be hexadecimal: "#38" and "#x26" are "&". */
function readSign(written: string, name: string) {
  const code = name.startsWith('#') ? Number(name.replace('#', '0')) : 0;
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : (signs.get(name) ?? written);
}

/** What people read of a formatted text, line by line. */
export const textOf = (html: string) =>
  html
    .replace(/<(script|style)\b[\s\S]*?(<\/\1\s*>|$)/gi, '')
    .replace(/<br\s*\/?>|<\/(p|div|li|h\d)>/gi, '\n')
    .replace(/<[^>]*(>|$)/g, (tag, end) => (end ? '' : tag))
    .replace(/&(#?\w+);/g, readSign)
    .trim();
