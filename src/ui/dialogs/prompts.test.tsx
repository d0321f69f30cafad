/*
 * Opens the prompt, the menu and the text editor by their routes and checks that each hands over
 * its answer once and closes by a single step. The components are registered first; `open` then
 * shows one and lets it settle. The height of the stack is the measure: two entries without a
 * dialog, three with one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getShown, registerLoaded } from '@/platform/navigation';
import { back, gotoRoute } from '@/services/navigation';
import { goBack, pressTwice, settle, useDialogHost } from '../../../tests/dialogHost';
import { press } from '../../../tests/press';
import MenuModal from './MenuModal';
import ModalTextInput from './ModalTextInput';
import PromptModal from './PromptModal';

useDialogHost();
registerLoaded('PROMPT_MODAL', PromptModal);
registerLoaded('MENU_MODAL', MenuModal);
registerLoaded('MODAL_TEXT_INPUT', ModalTextInput);

const expectClosed = () => expect(getShown().entries).toHaveLength(2);
const expectOpen = () => expect(getShown().entries).toHaveLength(3);

/**
 * Fails right here if nothing has opened; otherwise a later `expectClosed` could pass without a
 * dialog ever having been shown.
 */
async function open(show: () => void) {
  act(show);
  await settle();
  expectOpen();
}

describe('a prompt', () => {
  // An empty reason is an answer too and has to arrive as an empty string, so typing is skipped
  // for it.
  test.each(['', 'Đi khám bệnh'])('hands on the reason "%s" once', async typed => {
    const approve = jest.fn();
    await open(() =>
      gotoRoute('PROMPT_MODAL', {
        title: 'Approve?',
        // The prompt leaves closing to this callback. Once `back` has run, the second press finds
        // the dialog gone and does nothing.
        onPressLeftButton: reason => {
          approve(reason);
          back();
        },
      }),
    );
    if (typed) fireEvent.changeText(screen.getByLabelText('Type a reason'), typed);
    pressTwice('Confirm');
    expect(approve.mock.calls).toEqual([[typed]]);
    expectClosed();
  });

  test('stays, with what was typed, until its callback closes it or somebody discards that', async () => {
    // This mock closes nothing, so the prompt has to survive the press with its text.
    const approve = jest.fn();
    await open(() => gotoRoute('PROMPT_MODAL', { leftButtonText: 'Approve', onPressLeftButton: approve }));
    fireEvent.changeText(screen.getByLabelText('Type a reason'), 'x');
    fireEvent.press(screen.getByRole('button', { name: 'Approve' }));
    expect(screen.getByLabelText('Type a reason')).toHaveProp('value', 'x');
    // The text differs from the one at the start, so leaving asks first. 'Keep editing' returns to
    // the prompt, the back key asks again, and 'Discard' lets it close.
    await press('Cancel');
    await press('Keep editing');
    goBack();
    await press('Discard');
    expectClosed();
  });
});

describe('a menu', () => {
  const items = [{ label: 'Edit', callback: jest.fn() }, { label: 'Share' }];
  // `mockReset` also removes the implementation that the test below sets; `mockClear` would carry
  // it into the next tests.
  beforeEach(() => items[0]?.callback?.mockReset());

  test.each([false, true])(
    'runs what was chosen once it has gone (in the corner: %s)',
    async rightTopMenu => {
      const gone: boolean[] = [];
      // Notes at the moment of the call whether the menu has left the stack, so that the order is
      // checked and not just the call.
      items[0]?.callback?.mockImplementation(() => gone.push(getShown().entries.length === 2));
      await open(() => gotoRoute('MENU_MODAL', { items, rightTopMenu }));
      pressTwice('Edit');
      // The menu is still sliding out here, so nothing may have run yet. Afterwards there is a
      // single entry, in spite of two presses.
      expect(gone).toEqual([]);
      await waitFor(() => expect(gone).toEqual([true]));
      expect(items).toHaveLength(2);
    },
  );

  test.each([
    ['Cancel', () => pressTwice('Cancel')],
    ['the back key', goBack],
  ])('closes by %s and runs nothing', async (_, close) => {
    await open(() => gotoRoute('MENU_MODAL', { items }));
    close();
    // Has to wait, because the screen is only popped after the slide out.
    await waitFor(expectClosed);
    expect(items[0]?.callback).not.toHaveBeenCalled();
  });
});

describe('the text editor', () => {
  const onChange = jest.fn();
  const onSave = jest.fn();
  const field = () => screen.getByLabelText('Type some content');
  // The async `act` lets the promise of the action sheet settle, so that `ask` has acted on the
  // choice before the test goes on.
  const choose = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

  beforeEach(async () => {
    jest.clearAllMocks();
    await open(() => gotoRoute('MODAL_TEXT_INPUT', { value: 'Old', onChange, onSave, location: { y: 100 } }));
  });

  // What counts is whether the text differs from the original, not whether somebody typed: after
  // 'New' and 'Old' again there is nothing to ask about.
  test('closes at once while the text is as it was', async () => {
    fireEvent.changeText(field(), 'New');
    fireEvent.changeText(field(), 'Old');
    goBack();
    expectClosed();
  });

  test.each([
    ['Close', () => choose('Close')],
    ['the back key', async () => goBack()],
  ])('asks before %s throws a change away', async (_, leave) => {
    fireEvent.changeText(field(), 'New');
    await leave();
    // Cancelling gives undefined, which is neither 0 nor 1, so `ask` neither saves nor discards.
    await choose('Cancel');
    expect(field()).toHaveProp('value', 'New');

    await leave();
    await choose('Discard changes');
    // The owner has already been told 'New', so discarding has to report the original text once
    // more.
    expect(onChange.mock.calls).toEqual([['New'], ['Old']]);
    expect(onSave).not.toHaveBeenCalled();
    expectClosed();
  });

  test('saves once', async () => {
    fireEvent.changeText(field(), 'New');
    pressTwice('Save');
    // The mock returns no promise, so the editor goes back during the first press, and the second
    // finds it closed.
    expect(onSave.mock.calls).toEqual([['New']]);
    expectClosed();
  });
});
