/** Browsers draw their own bar. */
export function useLightStatusBar() {}
