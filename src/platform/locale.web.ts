/** The language code of the browser's first preferred locale. */
export const getDeviceLocale = () => navigator.language.split('-')[0] ?? '';

/** For screen readers, and so that the browser doesn't offer to translate. */
export const showLanguage = (locale: string) => {
  document.documentElement.lang = locale;
};

export const getDeviceTimezone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;
