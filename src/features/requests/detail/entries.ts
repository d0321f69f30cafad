import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { writeDate } from '@/services/dates';
import type { EmployeeRequest } from '@/state';

/** A name and its value. */
export interface Entry {
  /** The company's own fields have a text. */
  readonly label: MessageEntry | string;
  readonly value?: string | number;
  /** What the decision is about. */
  readonly isMain?: boolean;
  readonly canCopy?: boolean;
}

/** A heading, or a remark in place of values. */
interface Heading {
  readonly heading?: MessageEntry;
  readonly remark?: MessageEntry;
}

export type Rows = readonly (Entry | Heading)[];

/** What the page of a type shows, in one card. */
export interface Body {
  /** When it is about: one to three values at the top. */
  readonly head: readonly Entry[];
  /** Above the things or costs of which the request consists. */
  readonly top?: Rows;
  readonly rows?: Rows;
}

export type ToBody = (request: EmployeeRequest) => Body;

export const day = (date?: string, label = Messages.date): Entry => ({ label, value: writeDate(date) });

/** For rows that are left out without a value. */
export const ifAny = (label: Entry['label'], value?: string | number): Rows =>
  value ? [{ label, value }] : [];
