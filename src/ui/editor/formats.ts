export type Format =
  | 'undo'
  | 'redo'
  | 'bold'
  | 'italic'
  | 'strikethrough'
  | 'checkList'
  | 'numberedList'
  | 'quote'
  | 'alignLeft'
  | 'alignCenter'
  | 'alignRight'
  | 'code'
  | 'line'
  | 'textColor'
  | 'highlightColor'
  | 'heading1'
  | 'heading4';

/**
 * Runs in the editor's page. `execCommand` is deprecated, but nothing else keeps the browser's undo working,
 * or works while an input method is still composing a word.
 */
export function createFormats(page: HTMLElement) {
  'show source';
  const run = (command: string, value?: string, asStyle = false) => {
    document.execCommand('styleWithCSS', false, String(asStyle));
    document.execCommand(command, false, value);
  };
  const around = (selector: string) => {
    const node = getSelection()?.anchorNode;
    const found = (node instanceof Element ? node : node?.parentElement)?.closest(selector);
    return found && page.contains(found) ? found : undefined;
  };

  /** Converts a code block as a whole: converting one line of it would put a block inside the block. */
  const turnInto = (tag: string) => {
    const code = around('pre');
    if (code) getSelection()?.selectAllChildren(code);
    run('formatBlock', around(tag) ? 'p' : tag);
    if (code) getSelection()?.collapseToEnd();
  };
  /** Lists can't be inside paragraphs: stored that way, they would leave empty ones behind. */
  const list = (command: string) => {
    const selection = getSelection();
    const isCaret = selection?.isCollapsed;
    if (around('p')) run('formatBlock', 'div');
    // Within a line the caret would jump to the start, but the end of a selection stays where it is.
    if (isCaret) selection.modify('extend', 'backward', 'character');
    if (isCaret && /^$|\n/.test(selection.toString())) selection.collapseToEnd();
    run(command);
    if (!around('li')) run('formatBlock', 'p');
    if (isCaret) selection.collapseToEnd();
  };

  const all: Record<Format, (color?: string) => void> = {
    undo: () => run('undo'),
    redo: () => run('redo'),
    bold: () => run('bold'),
    italic: () => run('italic'),
    strikethrough: () => run('strikeThrough'),
    checkList: () => {
      if (!around('ul:not(.todo-list)')) list('insertUnorderedList');
      around('ul')?.classList.add('todo-list');
    },
    numberedList: () => list('insertOrderedList'),
    quote: () => turnInto('blockquote'),
    alignLeft: () => run('justifyLeft'),
    alignCenter: () => run('justifyCenter'),
    alignRight: () => run('justifyRight'),
    code: () => turnInto('pre'),
    line: () => run('insertHTML', '<hr class="line"><p><br></p>'),
    textColor: color => run('foreColor', color, true),
    highlightColor: color => run('backColor', color, true),
    heading1: () => turnInto('h1'),
    heading4: () => turnInto('h4'),
  };

  const holds = (command: string) => () => document.queryCommandState(command);
  const active: Partial<Record<Format, () => unknown>> = {
    bold: holds('bold'),
    italic: holds('italic'),
    strikethrough: holds('strikeThrough'),
    checkList: () => around('.todo-list'),
    numberedList: () => around('ol'),
    quote: () => around('blockquote'),
    alignLeft: holds('justifyLeft'),
    alignCenter: holds('justifyCenter'),
    alignRight: holds('justifyRight'),
    code: () => around('pre'),
    textColor: () => document.queryCommandValue('foreColor') !== getComputedStyle(page).color,
    highlightColor: () => around('[style*="background-color"]'),
    heading1: () => around('h1'),
    heading4: () => around('h4'),
  };
  return {
    apply: (format: Format, color?: string) => all[format](color),
    /** The formats at the caret. */
    read: () => (Object.keys(active) as Format[]).filter(format => active[format]?.()),
    /** Enter on an empty last line continues below the code block. There is no other way out of it. */
    leaveCode() {
      const { anchorNode, anchorOffset = 0 } = getSelection() ?? {};
      const code = around('pre');
      if (!code || !anchorNode) return false;
      const before = document.createRange();
      before.setStart(code, 0);
      before.setEnd(anchorNode, anchorOffset);
      const after = document.createRange();
      after.selectNodeContents(code);
      after.setStart(anchorNode, anchorOffset);
      if (before.cloneContents().lastChild?.nodeName !== 'BR' || after.toString()) return false;
      run('delete');
      const below = document.createElement('p');
      below.append(document.createElement('br'));
      code.after(below);
      getSelection()?.collapse(below, 0);
      return true;
    },
  };
}
