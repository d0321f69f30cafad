/*
 * Opens the editor's screen with the web page replaced by a mock, and plays the page's part:
 * reports go in through `onMessage`, and commands sent to the page are recorded. The tests follow
 * a text from there to `onChange` and `onDoneEditing`, and check when the screen closes. Each one
 * starts with the stored text open.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getShown, registerLoaded } from '@/platform/navigation';
import type { WebPageProps } from '@/platform/webPage/types';
import { gotoRoute } from '@/services/navigation';
import { goBack, pressTwice, settle, useDialogHost } from '../../../tests/dialogHost';
import type { Told } from './editing';
import RichTextEditorModal from './RichTextEditorModal';

/**
 * Holds the props of the latest render, so that reports reach the current handlers. Jest moves
 * `jest.mock` to the top and lets its factory use outer variables only if their names begin with
 * `mock`.
 */
let mockPage: WebPageProps;
const mockSend = jest.fn();
jest.mock('@/platform/webPage/WebPage', () => ({
  WebPage: (page: WebPageProps) => {
    mockPage = page;
    Object.assign(page.ref ?? {}, { current: { send: mockSend } });
    return null;
  },
}));

useDialogHost();
registerLoaded('RICH_TEXT_EDITOR_MODAL', RichTextEditorModal);

const stored = "<p>Don't\nrun</p>";
const onChange = jest.fn();
/**
 * Goes by the number of entries, with the editor as the third.
 */
const isOpen = () => getShown().entries.length === 3;
/**
 * Notes whether the screen was still open during the call, which shows that saving comes before
 * closing.
 */
const onDoneEditing = jest.fn((html: string) => [html, isOpen()]);
const tell = (told: Told) => act(() => mockPage.onMessage(told));
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

beforeEach(async () => {
  // Empties the recorded calls and results but keeps the implementation of `onDoneEditing`.
  jest.clearAllMocks();
  act(() => gotoRoute('RICH_TEXT_EDITOR_MODAL', { initialContentHTML: stored, onChange, onDoneEditing }));
  await settle();
});

test('a text that was not changed is saved exactly as it came', () => {
  // The second press must add no second result.
  pressTwice('Save');
  expect(onDoneEditing.mock.results).toEqual([{ type: 'return', value: [stored, true] }]);
  expect(isOpen()).toBe(false);
  expect(onChange).not.toHaveBeenCalled();
});

test('each change is told, and the last one saved once, before the dialog closes', () => {
  tell({ html: '<p>R</p>' });
  // The press comes before the change has been rendered.
  act(() => {
    mockPage.onMessage({ html: '<p>Rules</p>' });
    pressTwice('Save');
  });
  // Both changes are told in order, and saving takes the newer one although no render came
  // between.
  expect(onChange.mock.calls).toEqual([['<p>R</p>'], ['<p>Rules</p>']]);
  expect(onDoneEditing.mock.results).toEqual([{ type: 'return', value: ['<p>Rules</p>', true] }]);
  expect(isOpen()).toBe(false);
});

test('pictures that were told before stand in each text, also after the page had to start again', () => {
  const picture = (address: string) => tell({ picture: { number: 1, address } });
  picture('data:image/png;base64,old');
  tell({ html: '<p>A<img src="\x001\0"></p>' });
  expect(onChange).toHaveBeenLastCalledWith('<p>A<img src="data:image/png;base64,old"></p>');
  act(() => mockPage.onRestart?.());
  // The new page starts with the latest text, its pictures already filled in.
  expect(mockPage.script).toContain('base64,old');
  picture('data:image/png;base64,new');
  tell({ html: '<p><img src="\x001\0"></p>' });
  expect(onChange).toHaveBeenLastCalledWith('<p><img src="data:image/png;base64,new"></p>');
});

test.each([
  ['Cancel', () => press('Cancel')],
  ['the back key', async () => goBack()],
  ['Escape within the page', async () => tell({ leaves: true })],
])('%s closes at once without a change, and asks before it throws one away', async (_, leave) => {
  await leave();
  expect(isOpen()).toBe(false);

  // The first editor is closed by now, so this opens another one, without a stored text.
  act(() => gotoRoute('RICH_TEXT_EDITOR_MODAL', { onDoneEditing }));
  await settle();
  tell({ html: '<p>New</p>' });
  await leave();
  expect(screen.getByText('Discard changes?')).toBeOnTheScreen();
  await press('Keep editing');
  expect(isOpen()).toBe(true);

  // Having kept editing once, the user must be asked again.
  await leave();
  await press('Discard');
  expect(isOpen()).toBe(false);
  expect(onDoneEditing).not.toHaveBeenCalled();
});

test('the toolbar shows the formats at the caret and hands on what is pressed', async () => {
  tell({ formats: ['bold'] });
  expect(screen.getByRole('button', { name: 'Bold' })).toHaveProp('aria-pressed', true);
  await press('Bold');
  await press('Text color');
  await press('Red');
  // Three presses give two commands, as 'Text color' only opens the row. The color is the theme's
  // `textColors.error`.
  expect(mockSend.mock.calls).toEqual([[{ format: 'bold' }], [{ format: 'textColor', color: '#C6293C' }]]);
});
