/*
 * Tests the order of Android's dialogs and how limits apply to times. The native module is
 * replaced by one that only records each opened dialog; `answer` then plays the user by calling
 * the callbacks of the latest one.
 */
import { askForDateTime } from './dateTimePicker';

interface Dialog {
  readonly mode: string;
  readonly value: Date;
  readonly onValueChange: (event: unknown, value: Date) => void;
  readonly onDismiss: () => void;
}
/**
 * Jest moves the mock above the imports and lets its factory use outer variables only if their
 * names start with "mock".
 */
const mockDialogs: Dialog[] = [];

jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: (dialog: Dialog) => mockDialogs.push(dialog) },
}));

const at = (time: string) => new Date(`2026-09-29T${time}`);
const buttons = { done: 'Done', cancel: 'Cancel' };
const limits = { minDate: at('09:00'), maxDate: at('18:00') };

/** Answers one dialog after the other: with a time, or by dismissing it. */
async function answer(times: readonly (Date | undefined)[]) {
  for (const time of times) {
    const dialog = mockDialogs.at(-1);
    if (time) dialog?.onValueChange(null, time);
    else dialog?.onDismiss();
    // Lets the pending promises run, so that a following dialog is already recorded when the loop
    // looks for the latest.
    await new Promise(setImmediate);
  }
}

beforeEach(() => {
  mockDialogs.length = 0;
});

// In the last case 08:00 is before 09:00, so the time dialog opens a second time and 09:30 is
// accepted.
test.each([
  ['a day', 'date', [at('10:00')], at('10:00'), ['date']],
  ['a time', 'time', [at('10:00')], at('10:00'), ['time']],
  ['a day, then its time', 'datetime', [at('10:00'), at('11:30')], at('11:30'), ['date', 'time']],
  ['nothing without the time', 'datetime', [at('10:00'), undefined], undefined, ['date', 'time']],
  ['no time after no day', 'datetime', [undefined], undefined, ['date']],
  ['a time too early again', 'time', [at('08:00'), at('09:30')], at('09:30'), ['time', 'time']],
] as const)('Android is asked for %s', async (_, mode, times, chosen, dialogs) => {
  const choice = askForDateTime?.({ mode, value: at('12:00'), ...limits }, buttons);
  await answer(times);
  expect(await choice).toEqual(chosen);
  expect(mockDialogs.map(dialog => dialog.mode)).toEqual(dialogs);
});

test('after a time outside the limits, the wheels start at the nearest one inside', async () => {
  // Not awaited: the second dialog stays unanswered, so this promise never settles.
  void askForDateTime?.({ mode: 'time', value: at('12:00'), ...limits }, buttons);
  await answer([at('20:00')]);
  expect(mockDialogs.at(-1)?.value).toEqual(at('18:00'));
});
