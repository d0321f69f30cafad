// Each pattern also ends where the text does, or it would be looked for again from every unclosed mark.
const unseen = /<(style|script|title|textarea|template)\b[\s\S]*?(?:<\/\1|$)|<!--[\s\S]*?(?:-->|$)/gi;
const row = /<tr\b[^>]*(?:>|$)/i;
const cell = /<(t[hd])\b([^>]*)(?:>|$)([\s\S]*?)(?=<\/?(?:t[hdr]|table)\b|$)/gi;
const sizes = /\b(?:colspan|rowspan|width)="\d{1,3}"/gi;

const toText = (html: string) =>
  html
    .replace(/<br\b[^>]*(?:>|$)|<\/p>/gi, '\n')
    .replace(/<[a-z!/?][^>]*(?:>|$)/gi, '')
    .replaceAll('<', '&lt;')
    .trim()
    .replaceAll('\n', '<br>');

/**
 * Writes a table anew from the texts of its cells. Whoever filled it in could have sent anything: a picture would
 * pass for a signature, and a style could hide what is around the table.
 */
export function cleanTable(html: string) {
  const [, ...rows] = html.replace(unseen, '').split(row);
  const lines = rows.map(content =>
    Array.from(content.matchAll(cell), ([, tag, attributes = '', text = '']) => {
      const start = [tag, ...(attributes.match(sizes) ?? [])].join(' ');
      return `<${start}>${toText(text)}</${tag}>`;
    }).join(''),
  );
  return `<table>${lines.map(line => `<tr>${line}</tr>`).join('')}</table>`;
}
