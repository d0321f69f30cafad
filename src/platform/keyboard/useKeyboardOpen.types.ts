/** Whether a keyboard lies on the lower part of the window. */
export type UseKeyboardOpen = () => boolean;
