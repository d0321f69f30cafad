/** Makes a screen reader say something that shows elsewhere on the screen. */
export type Speak = (text: string) => void;
