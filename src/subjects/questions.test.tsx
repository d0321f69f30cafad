/*
 * Runs the promise-based pickers and the reason prompt in a started app and holds them to one
 * contract. Each entry of the table knows how to ask, how a user answers and what the promise must
 * then give. The test at the end asks twice, answering the first time and going back the second.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Messages } from '@/messages/common';
import { navigation } from '@/platform/navigation';
import { askReason } from '@/services/notices/ask';
import { chooseEmployee, chooseEmployees } from '@/subjects/employees/chooseEmployee';
import { chooseUnits } from '@/subjects/units/chooseUnit';
import { chooseRow, chooseRows } from '@/ui/lists/chooseRow';
import { prepareApp } from '../../tests/prepareApp';
import { openedScreen } from '../../tests/startApp';

const { start } = prepareApp('PICKER', 'ADD_EMPLOYEE_TO_SHIFT', 'FILTER_BRANCH', 'PROMPT_MODAL');
const user = userEvent.setup();
/**
 * findByRole waits for the control, which may appear only after the screen has opened or its rows
 * have loaded.
 */
const press = async (role: 'button' | 'radio' | 'checkbox', name: string | RegExp) =>
  user.press(await screen.findByRole(role, { name }));

const rows = [
  { id: 1, name: 'Một' },
  { id: 2, name: 'Hai' },
];

interface Question {
  readonly ask: () => Promise<unknown>;
  readonly answer: () => Promise<void>;
  readonly resolved: unknown;
}

const questions: Readonly<Record<string, Question>> = {
  'a row': {
    ask: () => chooseRow({ data: rows }),
    // With a single choice the press itself is the answer; the lists with checkboxes need a button
    // afterwards.
    answer: () => press('radio', 'Hai'),
    resolved: rows[1],
  },
  'several rows': {
    // Both rows start out selected, so pressing 'Hai' removes it and only rows[0] is left.
    ask: () => chooseRows({ data: rows }, rows),
    async answer() {
      await press('checkbox', 'Hai');
      await press('button', 'Save');
    },
    resolved: [rows[0]],
  },
  branches: {
    ask: () => chooseUnits('branch', []),
    async answer() {
      await press('checkbox', 'Quận 1');
      await press('button', 'Save');
    },
    resolved: [expect.objectContaining({ name: 'Quận 1' })],
  },
  'an employee': {
    ask: () => chooseEmployee(),
    answer: () => press('button', /^Nguyễn Minh An/),
    resolved: expect.objectContaining({ id: 5001 }),
  },
  'several employees': {
    ask: () => chooseEmployees([]),
    async answer() {
      await press('checkbox', /^Nguyễn Minh An/);
      await press('button', 'Select');
    },
    resolved: [expect.objectContaining({ id: 5001 })],
  },
  'a reason': {
    ask: () => askReason({ title: Messages.reason }),
    async answer() {
      fireEvent.changeText(screen.getByPlaceholderText('Type a reason'), 'Ốm');
      await press('button', 'Confirm');
    },
    resolved: 'Ốm',
  },
};

test.each(Object.entries(questions))(
  '%s: an answer closes the screen, and so does going back',
  async (_, question) => {
    await start();
    const home = openedScreen().name;
    const resolved = jest.fn();
    // The promise is deliberately not returned to act: it settles only after an answer, so waiting
    // for it here would never end.
    const open = () => act(async () => void question.ask().then(resolved));
    await open();
    await question.answer();
    expect(openedScreen().name).toBe(home);
    await open();
    // Makes sure the question is open again; otherwise going back would prove nothing about it.
    expect(openedScreen().name).not.toBe(home);
    await act(async () => void navigation.back());
    expect(openedScreen().name).toBe(home);
    // Compares the whole list of calls: one with the answer, then one with undefined for going
    // back, and no further ones.
    expect(resolved.mock.calls).toEqual([[question.resolved], [undefined]]);
  },
);
