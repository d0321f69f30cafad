/** Matches tags and comments, and whole elements without readable text or with line breaks of their own. */
const tags =
  /(<(?:style|script|textarea)\b[\s\S]*?(?:<\/(?:style|script|textarea)|$)|<pre\b[\s\S]*?(?:<\/pre|$)|<!--[\s\S]*?(?:-->|$)|<[a-z!/?][^>]*(?:>|$))/i;

const withinLine =
  /^<\/?(a|b|code|del|em|font|i|img|input|ins|label|mark|s|small|span|strike|strong|sub|sup|u)\b/i;
const isWithinLine = (tag?: string) => tag !== undefined && withinLine.test(tag);

/** Texts typed without formatting keep their lines. Next to a block, a line feed is only source layout. */
export const replaceLineFeeds = (html: string, tag: string) =>
  html
    .split(tags)
    .map((part, at, parts) => {
      if (at % 2 === 1) return part;
      const text = isWithinLine(parts[at - 1]) ? part : part.trimStart();
      return (isWithinLine(parts[at + 1]) ? text : text.trimEnd()).replace(/\r?\n/g, tag);
    })
    .join('');
