/** The language code of the browser's first preferred locale. */
export const getDeviceLocale = () => navigator.language.split('-')[0] ?? '';

/** For screen readers, and to keep the browser from offering a translation. */
export const showLanguage = (locale: string) => {
  document.documentElement.lang = locale;
};

/** Only newer browsers have this. */
const { Temporal }: { Temporal?: { readonly Now: { timeZoneId(): string } } } = globalThis as object;

/** Avoids a formatter if possible: on a slow phone, making the first one takes a tenth of a second. */
export const getDeviceTimezone = () =>
  Temporal?.Now.timeZoneId() ?? Intl.DateTimeFormat().resolvedOptions().timeZone;
