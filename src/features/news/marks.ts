import type { Information } from './props';

type Mark = Information['is_pin'];

/** The service sends 1 and 0 sometimes as text. */
export const isOn = (mark: Mark) => Number(mark) === 1;

/** A missing mark is neither. */
export const isOff = (mark: Mark) => mark !== undefined && Number(mark) === 0;
