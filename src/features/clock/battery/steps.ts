import { Messages } from '@/messages/battery';
import type { MessageEntry } from '@/messages/catalogue';

/** A row in the system settings. Rows without a label stand for other apps. */
export interface Row {
  readonly label?: MessageEntry | 'app';
  readonly end?: 'arrow' | 'on' | 'off';
}

export interface Step {
  readonly text: MessageEntry;
  readonly rows: readonly Row[];
  /** The index of the row to press. */
  readonly pressed: number;
}

const others: Row = {};

/** The settings start with a list of exempted apps, which the user has to extend to all apps. */
const listAll = (filter: MessageEntry): Step[] => [
  { text: Messages.battery_press, rows: [{ label: filter, end: 'arrow' }, others, others], pressed: 0 },
  { text: Messages.battery_press, rows: [{ label: filter }, { label: Messages.all_apps }], pressed: 1 },
];

const choose: readonly Step[] = [
  ...listAll(Messages.not_optimised),
  { text: Messages.battery_find_app, rows: [others, { label: 'app' }, others], pressed: 1 },
  {
    text: Messages.battery_press,
    rows: [{ label: Messages.optimise }, { label: Messages.dont_optimise }],
    pressed: 1,
  },
];

const switchOff: readonly Step[] = [
  ...listAll(Messages.apps_not_optimised),
  { text: Messages.battery_find_app, rows: [others, { label: 'app', end: 'on' }, others], pressed: 1 },
  { text: Messages.battery_switch_off, rows: [others, { label: 'app', end: 'off' }, others], pressed: 1 },
];

const makers: Readonly<Record<string, readonly Step[]>> = {
  samsung: switchOff,
  xiaomi: choose,
  asus: choose,
};

export const findSteps = (manufacturer: string) => makers[manufacturer.toLowerCase()] ?? [];
