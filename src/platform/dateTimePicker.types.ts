import type { DateLimits } from './dateLimits';

export interface DateTimeChoice extends DateLimits {
  readonly mode: 'date' | 'time' | 'datetime';
  /** Where the choice starts: a wall clock's time in the device's zone. */
  readonly value: Date;
}

export interface DateTimeWheelsProps extends DateTimeChoice {
  readonly label: string;
  readonly locale: string;
  /** Undefined while what stands there is no time that may be chosen. */
  readonly onChange: (value: Date | undefined) => void;
}

interface Buttons {
  readonly done: string;
  readonly cancel: string;
}

/** Answers with undefined when the user chose none. */
export type AskForDateTime = (choice: DateTimeChoice, buttons: Buttons) => Promise<Date | undefined>;
