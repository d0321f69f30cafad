import { getCalendars, getLocales } from 'expo-localization';

/** The language code of the device's first preferred locale, or an empty text. */
export const getDeviceLocale = () => getLocales()[0]?.languageCode ?? '';

/** Only browsers need to know the language of the texts. */
export const showLanguage = (_locale: string) => {};

export const getDeviceTimezone = () => getCalendars()[0]?.timeZone ?? '';
