/** How much of the page's lower part the keyboard covers without the page getting shorter, in pixels. */
export type UseCovered = () => number;
