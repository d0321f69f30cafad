/**
 * Runs in the editor's page. Stored content keeps its formatting and only loses what could run code; pasted
 * content keeps nothing but its structure.
 */
export function clean(html: string, isForeign: boolean): string {
  'show source';
  const acting = 'script, object, embed, meta, link, base';
  const strange = `${acting}, style, title, template, noscript, iframe, svg, math, audio, video, canvas, button, input, select, textarea`;
  const blocks =
    'p, div, ul, ol, li, blockquote, pre, h1, h2, h3, h4, h5, h6, hr, table, thead, tbody, tr, th, td';
  const known = `${blocks}, br, b, strong, i, em, u, s, del, strike, code, a[href], img[src]`;
  const isBlock = (node: Node | null) => node instanceof Element && node.matches(blocks);

  // Without this tag, styles at the start would go into the head.
  const { body } = new DOMParser().parseFromString(`<body>${html}`, 'text/html');
  for (const element of Array.from(body.querySelectorAll(isForeign ? strange : acting))) element.remove();
  const mayStay = ({ name, value }: Attr) => {
    if (!isForeign) return !/^on|^srcdoc$/i.test(name) && !/^javascript:/i.test(value.replace(/\s/g, ''));
    if (/^(colspan|rowspan|alt)$/.test(name)) return true;
    return /^(href|src)$/.test(name) && /^(https?:|mailto:|tel:|data:image\/)/i.test(value);
  };
  for (const element of Array.from(body.querySelectorAll<HTMLElement>('*'))) {
    // Some editors wrap everything they copy in a <b> element that isn't bold.
    const isPlain = element.matches('b') && element.style.fontWeight === 'normal';
    for (const attribute of Array.from(element.attributes))
      if (!mayStay(attribute)) element.removeAttributeNode(attribute);
    if (isForeign && (isPlain || !element.matches(known)))
      element.replaceWith(...Array.from(element.childNodes));
  }
  if (!isForeign) return body.innerHTML;

  // Line feeds that only lay out the HTML source would be stored, and then shown as line breaks.
  body.normalize();
  const texts = document.createTreeWalker(body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const { currentNode: text } = texts;
    if (text.parentElement?.closest('pre')) continue;
    const words = (text.nodeValue ?? '').replace(/\s+/g, ' ');
    const isBetween = isBlock(text.previousSibling) || isBlock(text.nextSibling);
    text.nodeValue = isBetween && words === ' ' ? '' : words;
  }
  return body.innerHTML.trim();
}
