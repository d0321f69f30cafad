/** A page can't open the system's settings. */
export const openWifiSettings: (() => void) | undefined = undefined;
