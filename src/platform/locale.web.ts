/** The language code of the browser's first preferred locale. */
export const getDeviceLocale = () => navigator.language.split('-')[0] ?? '';

/** For screen readers, and so that the browser doesn't offer to translate. */
export const showLanguage = (locale: string) => {
  document.documentElement.lang = locale;
};

/** Only newer browsers have it. */
const { Temporal }: { Temporal?: { readonly Now: { timeZoneId(): string } } } = globalThis as object;

/** The first formatter of a page takes a tenth of a second on a slow phone. */
export const getDeviceTimezone = () =>
  Temporal?.Now.timeZoneId() ?? Intl.DateTimeFormat().resolvedOptions().timeZone;
