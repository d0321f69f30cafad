import type { Information } from './props';

type Mark = Information['is_pin'];

/** A missing mark is neither. */
export const isOff = (mark: Mark) => mark !== undefined && Number(mark) === 0;
