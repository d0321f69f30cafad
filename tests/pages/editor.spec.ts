/*
 * Drives the rich text editor in a sandboxed frame with real keys, toolbar orders, pasted data and
 * clicks, and checks the HTML that it reports. `openEditor` builds the page, shows it and wraps
 * the collected messages in functions, which the tests poll because messages arrive some time
 * after the action. The expected HTML is compared as an exact string, so the order of attributes
 * and the way the browser writes them count too.
 */
import { expect, type Page, test } from '@playwright/test';
import type { Order, Told } from '../../src/ui/editor/editing';
import { createEditorPage } from '../../src/ui/editor/editorPage';
import { showInFrame } from './frame';

async function openEditor(page: Page, initialContentHTML = '') {
  const source = createEditorPage({ fonts: '', initialContentHTML, placeholder: 'Type a content' });
  const { told, send, content } = await showInFrame(page, source);
  const surface = content.getByRole('textbox', { name: 'Type a content' });
  // The tests type with `page.keyboard`, which reaches whatever has the focus, so keys sent
  // earlier could be lost.
  await expect(surface).toBeFocused();
  // A message need not carry every key, so this takes the last one that has a value for it. If
  // only formats were told after some HTML, `html()` still gives that HTML. It is undefined as
  // long as none was told.
  const latest = <K extends keyof Told>(key: K) =>
    told.map(({ message }) => (message as Told)[key]).findLast(value => value !== undefined);
  return {
    surface,
    html: () => latest('html'),
    formats: () => latest('formats'),
    // Collects from all messages, not just the last, so a picture told twice would be listed
    // twice.
    pictures: () => told.flatMap(({ message }) => (message as Told).picture ?? []),
    format: (format: Order['format'], color?: string) => send({ format, color }),
  };
}

const box = '<input type="checkbox" disabled="">';
const ticked = '<input type="checkbox" disabled="" checked="">';

/** Steps with a colon are buttons of the toolbar, all others are typed. */
for (const [steps, html] of [
  [['one', 'bold:', 'two'], '<p>one<b>two</b></p>'],
  [['one', 'heading1:', '\n', 'two'], '<h1>one</h1><p>two</p>'],
  [['one', 'quote:', '\n', 'two', 'quote:'], '<blockquote>one</blockquote><p>two</p>'],
  [['one', 'alignCenter:'], '<p style="text-align: center;">one</p>'],
  [['one', 'code:', '\n', 'two', '\n', '\n', 'three'], '<pre>one<br>two<br></pre><p>three</p>'],
  [['one', 'code:', '\n', 'two', 'code:'], '<p>one<br>two</p>'],
  [
    ['one', 'numberedList:', '\n', 'two', '\n', '\n', 'three'],
    '<ol><li>one</li><li>two</li></ol><p>three</p>',
  ],
  [
    ['one', 'checkList:', '\n', 'two', 'numberedList:'],
    `<ul class="todo-list"><li>${box}one</li></ul><ol><li>two</li></ol>`,
  ],
  [['one', 'line:', 'two'], '<p>one</p><hr class="line"><p>two</p>'],
  [['one', 'textColor:#C6293C', 'two'], '<p>one<span style="color: rgb(198, 41, 60);">two</span></p>'],
  [['one', 'quote:', 'heading4:', 'undo:', 'undo:', 'redo:'], '<blockquote>one</blockquote>'],
] as const)
  test(`${steps.join(' ').replaceAll('\n', '⏎')} gives ${html}`, async ({ page }) => {
    const editor = await openEditor(page);
    for (const step of steps) {
      // `textColor:#C6293C` splits into the format and its colour. `bold:` leaves an empty colour,
      // which is passed as undefined. `one` doesn't match, so it is typed, and a typed `\n`
      // presses Enter.
      const [, format, color] = /^(\w+):(.*)/.exec(step) ?? [];
      if (format) await editor.format(format as Order['format'], color || undefined);
      else await page.keyboard.type(step);
    }
    await expect.poll(editor.html).toBe(html);
  });

test('a word that an input method puts together is told at each step, and formatted as the rest', async ({
  page,
  context,
}) => {
  const editor = await openEditor(page);
  const input = await context.newCDPSession(page);
  await editor.format('bold');
  // Each text replaces the one before, as the composition is still open. The caret stays behind
  // its single letter.
  for (const text of ['a', 'â', 'ấ'])
    await input.send('Input.imeSetComposition', { text, selectionStart: 1, selectionEnd: 1 });
  await expect.poll(editor.html).toBe('<p><b>ấ</b></p>');
  // Ends the composition: `ấm` replaces the open `ấ` rather than following it.
  await input.send('Input.insertText', { text: 'ấm' });
  await page.keyboard.type(' áp');
  await expect.poll(editor.html).toBe('<p><b>ấm áp</b></p>');
});

test('what is pasted keeps its structure, and nothing that acts or looks different', async ({ page }) => {
  const editor = await openEditor(page);
  await page.evaluate(() => {
    const foreign = `<meta charset="utf-8"><b style="font-weight:normal" id="wrapper"><script>alert(1)</script>
      <style>p { color: red }</style><h2 class="x" onclick="alert(2)">Title</h2>
      <p style="font: 8px serif">Plain, <b>bold</b> and
      <a href="javascript:alert(3)">bad</a> <a href="https://hoxly.example/a" target="_top">good</a></p>
      <img src="x" onerror="alert(4)"><ul><li>One</li></ul>
      <table width="90"><tr><th colspan="2" class="x">Both</th></tr></table></b>`;
    // Puts the foreign HTML on the real clipboard. Without `preventDefault`, the browser would
    // copy the selection instead of this data.
    document.addEventListener('copy', event => {
      event.clipboardData?.setData('text/html', foreign);
      event.preventDefault();
    });
    document.execCommand('copy');
  });
  await page.keyboard.press('Control+v');
  // The wrapping `b` has a normal weight, so it makes nothing bold. The `javascript:` link loses
  // its tag but keeps its text, the picture goes, and `colspan` stays while `class` and `width`
  // don't. The `tbody` comes from the HTML parser.
  await expect
    .poll(editor.html)
    .toBe(
      `<h2>Title</h2><p>Plain, <b>bold</b> and bad <a href="https://hoxly.example/a">good</a></p><ul><li>One</li></ul><table><tbody><tr><th colspan="2">Both</th></tr></tbody></table>`,
    );
});

test('a pasted picture takes the place of the selected text, and is told only once', async ({ page }) => {
  const editor = await openEditor(page, '<p>old</p>');
  await editor.surface.evaluate(async surface => {
    const canvas = document.createElement('canvas');
    const pen = canvas.getContext('2d');
    for (let x = 0; pen && x < 300; x += 1) {
      // Neighbouring columns are 47 degrees of hue apart: 0, 47, 94 and so on. As 47 and 360 share
      // no divisor, no hue repeats within the 300 columns.
      pen.fillStyle = `hsl(${x * 47}deg 90% 50%)`;
      pen.fillRect(x, 0, 1, 150);
    }
    const file = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve));
    const clipboardData = new DataTransfer();
    clipboardData.items.add(new File([file ?? ''], 'screenshot.png', { type: 'image/png' }));
    getSelection()?.selectAllChildren(surface);
    // The browser pastes nothing by itself for an event made by a script, so what appears comes
    // from the editor's own handler.
    surface.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }));
  });
  // The HTML holds the picture's number, 1, between two zero characters, in place of its long
  // address. The address is told separately, under the same number.
  await expect.poll(editor.html).toBe('<p><img src="\x001\0" alt=""></p>');
  await page.keyboard.type('new');
  await expect.poll(editor.html).toBe('<p><img src="\x001\0" alt="">new</p>');
  expect(editor.pictures()).toEqual([
    { number: 1, address: expect.stringMatching(/^data:image\/jpeg;base64,/) },
  ]);
});

test('stored text comes back as it was, with its apostrophes and lines, but without its scripts', async ({
  page,
}) => {
  const stored = `Don't <b onclick="alert(1)">run</b>\nhere<script>alert(2)</script><img src="data:," onerror="parent.postMessage('{}', '*')">`;
  const editor = await openEditor(page, stored);
  // Opening stored text reports no change, and neither does choosing bold with nothing selected.
  // Only the typed `!` does, and it isn't bold, because the caret has moved since.
  expect(editor.html()).toBeUndefined();
  await editor.format('bold');
  expect(editor.html()).toBeUndefined();
  await page.keyboard.press('Control+End');
  await page.keyboard.type('!');
  await expect.poll(editor.html).toBe(`Don't <b>run</b><br>here<img src="data:,">!`);
});

test('what the website has written stays as it is beside a change', async ({ page }) => {
  // Unlike pasted HTML, stored HTML keeps its `style` element, classes and inline styles. The
  // parts are joined without spaces, so that the result can be compared with the same string.
  const stored = [
    '<style>.due { color: red; }</style><h2 class="due">Due</h2>',
    `<ul class="todo-list"><li><label class="todo-list__label">${ticked}<span class="todo-list__label__description">One</span></label></li></ul>`,
    '<figure class="table" style="width:50%"><table><tbody><tr><td style="background-color:#eee">1</td></tr></tbody></table></figure>',
    '<figure class="image image-style-side"><img src="data:," alt="a"><figcaption>Plan</figcaption></figure>',
    '<p style="margin-left:40px"><span class="text-big">Big</span> <mark class="marker-yellow">bright</mark></p>',
  ].join('');
  const editor = await openEditor(page, stored);
  await page.keyboard.press('Control+End');
  await editor.format('line');
  // The new line is followed by an empty paragraph, whose `br` gives the caret a place to go.
  await expect.poll(editor.html).toBe(`${stored}<hr class="line"><p><br></p>`);
});

test('a tick box is ticked beside its text, and the next item starts without', async ({ page }) => {
  const editor = await openEditor(page, `<ul class="todo-list"><li>${box}One</li></ul>`);
  // A disabled box doesn't react to clicks, so the editor has to set `checked` itself when the
  // left edge of the item is clicked.
  await editor.surface.getByRole('listitem').click({ position: { x: 8, y: 10 } });
  await expect.poll(editor.html).toBe(`<ul class="todo-list"><li>${ticked}One</li></ul>`);
  await page.keyboard.press('Control+End');
  await page.keyboard.type('\nTwo');
  await expect.poll(editor.html).toBe(`<ul class="todo-list"><li>${ticked}One</li><li>${box}Two</li></ul>`);
});
