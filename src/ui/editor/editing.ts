import type { Bridge } from '@/platform/webPage/page';
import type { clean as Clean } from './clean';
import type { createFormats as CreateFormats, Format } from './formats';
import type { startPasting as StartPasting } from './pasting';
import type { createPictures as CreatePictures, Picture } from './pictures';
import type { createTickBoxes as CreateTickBoxes } from './tickBoxes';

/** A command from the toolbar. */
export interface Order {
  readonly format: Format;
  readonly color?: string;
}

/** What the page reports: changed content, the formats at the caret, or that Escape was pressed. */
export interface Told {
  /** Without its pictures, which are told first. */
  readonly html?: string;
  readonly picture?: Picture;
  readonly formats?: readonly Format[];
  readonly leaves?: true;
}

interface Start {
  readonly html: string;
  readonly label: string;
}

/** Runs in the editor's page and makes its content editable. */
export function startEditing(
  { tell, hear }: Bridge,
  clean: typeof Clean,
  createFormats: typeof CreateFormats,
  createTickBoxes: typeof CreateTickBoxes,
  createPictures: typeof CreatePictures,
  startPasting: typeof StartPasting,
  { html, label }: Start,
) {
  'show source';
  const send = (message: Told) => tell(message);
  const page = document.createElement('main');
  Object.assign(page, { contentEditable: 'true', role: 'textbox', ariaMultiLine: 'true', ariaLabel: label });
  page.dataset.placeholder = label;
  page.innerHTML = clean(html, false);
  document.body.append(page);

  const formats = createFormats(page);
  const boxes = createTickBoxes(page, () => tellChange());
  const pictures = createPictures(page, picture => send({ picture }));
  startPasting(page, clean);
  // Copies within the page itself would load their pictures.
  const elsewhere = document.implementation.createHTMLDocument();
  const isBlank = () => !page.textContent?.trim() && !page.querySelector('img, hr, li, table, iframe, pre');
  const read = () => {
    if (isBlank()) return '';
    const copy = elsewhere.importNode(page, true);
    boxes.store(copy);
    pictures.store(copy);
    return copy.innerHTML;
  };
  let last = read();
  function tellChange() {
    // Text outside a paragraph can't take a paragraph's format.
    if (!page.firstChild) page.innerHTML = '<p><br></p>';
    page.classList.toggle('blank', isBlank());
    const now = read();
    if (now !== last) send({ html: now });
    last = now;
  }
  let held = '';
  const tellFormats = () => {
    const now = formats.read();
    if (now.join() !== held) send({ formats: now });
    held = now.join();
  };

  page.addEventListener('input', tellChange);
  page.addEventListener('beforeinput', event => {
    if (event.inputType === 'insertParagraph' && formats.leaveCode()) event.preventDefault();
  });
  document.addEventListener('selectionchange', tellFormats);
  addEventListener('keydown', ({ key, isComposing }) => {
    if (key === 'Escape' && !isComposing) send({ leaves: true });
  });
  hear(({ format, color }: Order) => {
    page.focus();
    formats.apply(format, color);
    tellChange();
    tellFormats();
  });

  document.execCommand('defaultParagraphSeparator', false, 'p');
  tellChange();
  // Browsers refuse this until the app has given the focus to the frame.
  page.focus();
  addEventListener('focus', () => page.focus());
}
