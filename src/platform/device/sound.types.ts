export type Sound = 'success' | 'failure';

/** Plays the sound, together with a vibration. Never fails. */
export type Play = (sound: Sound) => void;
