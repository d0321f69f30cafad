/** A message for developers, which only appears in the console. */
export const warn = (...told: readonly unknown[]) => console.warn(...told);
