export type Sound = 'success' | 'failure';

/** Plays it, with a vibration that says the same. Never fails. */
export type Play = (sound: Sound) => void;
