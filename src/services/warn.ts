/** For developers: it reaches the console only. */
export const warn = (...told: readonly unknown[]) => console.warn(...told);
