import type { DateLimits } from './dateLimits';

export interface DateTimeChoice extends DateLimits {
  readonly mode: 'date' | 'time' | 'datetime';
  /** The time that is selected at first, in the device's time zone. */
  readonly value: Date;
}

export interface DateTimeWheelsProps extends DateTimeChoice {
  readonly label: string;
  readonly locale: string;
  /** Called with undefined while the entered time is incomplete or not allowed. */
  readonly onChange: (value: Date | undefined) => void;
}

interface Buttons {
  readonly done: string;
  readonly cancel: string;
}

/** Resolves to undefined if the user cancels. */
export type AskForDateTime = (choice: DateTimeChoice, buttons: Buttons) => Promise<Date | undefined>;
