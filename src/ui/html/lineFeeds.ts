/** Tags and comments, and whole what holds no text for people or keeps its lines by itself. */
const tags =
  /(<(?:style|script|textarea)\b[\s\S]*?(?:<\/(?:style|script|textarea)|$)|<pre\b[\s\S]*?(?:<\/pre|$)|<!--[\s\S]*?(?:-->|$)|<[^>]*>)/i;

const withinLine =
  /^<\/?(a|b|code|del|em|font|i|img|input|ins|label|mark|s|small|span|strike|strong|sub|sup|u)\b/i;
const isWithinLine = (tag?: string) => tag !== undefined && withinLine.test(tag);

/** Texts that were typed without formatting keep their lines. Beside a block a line feed only orders the source. */
export const replaceLineFeeds = (html: string, tag: string) =>
  html
    .split(tags)
    .map((part, at, parts) => {
      if (at % 2 === 1) return part;
      const text = isWithinLine(parts[at - 1]) ? part : part.trimStart();
      return (isWithinLine(parts[at + 1]) ? text : text.trimEnd()).replace(/\r?\n/g, tag);
    })
    .join('');
