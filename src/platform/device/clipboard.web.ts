/**
 * Writes through the browser's clipboard; the promise rejects if the browser refuses.
 */
export const clipboard = { copy: (text: string) => navigator.clipboard.writeText(text) };
