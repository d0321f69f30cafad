/** Whether writing opens a keyboard that takes half of the screen. */
export type HasScreenKeyboard = () => boolean;
