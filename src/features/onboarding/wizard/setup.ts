import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/organization';
import { isSameText } from '@/services/words/text';
import type { ElementItem, Id, Unit } from '@/state';
import type { NewItem } from '../props';

/** Tells the rows of a list apart on this device. The service has its own ids. */
interface Row {
  readonly key: number;
  /** The service has it, so it can no longer be changed here. */
  readonly isMade?: boolean;
}

export interface WizardBranch extends Row, NewItem {
  /** Set once the service has it. */
  readonly id?: Id;
}

export interface WizardOption extends Row {
  readonly name: string;
  readonly selected: boolean;
}

export interface WizardEmployeeRow extends Row {
  readonly name: string;
  readonly email: string;
  readonly phone: string;
  readonly phonecode?: string;
  /** The access group; undefined until one is chosen. */
  readonly position?: Unit;
  /** Whether the optional fields are open. */
  readonly show: boolean;
}

export interface OfficeShiftTimes {
  readonly start_hour?: ElementItem;
  readonly start_minute?: ElementItem;
  readonly end_hour?: ElementItem;
  readonly end_minute?: ElementItem;
}

export interface Setup {
  readonly isMultiBranch: boolean;
  readonly branches: readonly WizardBranch[];
  readonly departments: readonly WizardOption[];
  readonly positions: readonly WizardOption[];
  readonly employees: readonly WizardEmployeeRow[];
  /** Monday first; 1 for a working day. */
  readonly days: readonly (0 | 1)[];
  readonly times: OfficeShiftTimes;
}

/** An address changed by hand. Its place stays known while people add to it, but not once it is another. */
export function retype({ address: before = '', latlng }: Partial<NewItem>, address: string) {
  const isSame = address && (address.includes(before) || address[0] === before[0]);
  return { address, latlng: isSame ? latlng : undefined };
}

export type Change = (part: Partial<Setup>) => void;

let keys = 0;
export const nextKey = () => ++keys;

export const newEmployee = (position?: Unit): WizardEmployeeRow => ({
  key: nextKey(),
  name: '',
  email: '',
  phone: '',
  position,
  show: false,
});

const options = (...ids: readonly (keyof typeof Messages)[]): WizardOption[] =>
  ids.map(id => ({ key: nextKey(), name: getIntl().formatMessage(Messages[id]), selected: true }));

const withKeys = <T extends Row>(rows: readonly T[]) => rows.map(row => ({ ...row, key: nextKey() }));

/** Begins with the branches that the service has, and with what was typed before the app was closed. */
export function createSetup(known: readonly Unit[], typed?: Setup): Setup {
  const branches = known.map(branch => ({ name: '', ...branch, key: nextKey(), isMade: true }));
  const isNew = (one: WizardBranch) => !one.isMade && !known.some(({ name }) => isSameText(name, one.name));
  if (typed)
    return {
      ...typed,
      branches: [...branches, ...withKeys(typed.branches.filter(isNew))],
      departments: withKeys(typed.departments),
      positions: withKeys(typed.positions),
      employees: withKeys(typed.employees),
    };
  return {
    isMultiBranch: branches.length > 1,
    branches,
    departments: options('director', 'hr', 'marketing', 'sales', 'it'),
    positions: options('ceo', 'admin', 'supervisor', 'manager', 'employee'),
    employees: [newEmployee()],
    days: [1, 1, 1, 1, 1, 0, 0],
    times: {},
  };
}

/** The list with one row replaced. */
export const replaceRow = <T extends Row>(rows: readonly T[], key: number, change: Partial<T>) =>
  rows.map(row => (row.key === key ? { ...row, ...change } : row));
