import { call, put } from 'typed-redux-saga';
import { createCatalogue, setIntl } from '@/messages/catalogue';
import { updates } from '@/platform/app/updates';
import { showLanguage } from '@/platform/device/locale';
import { storage } from '@/platform/storage';
import { StorageKeys } from '@/services/storageKeys';
import { actions, type Taken } from '@/state';

/** Changes the language of all texts, inside and outside screens. Dates follow the catalogue. */
export function* setLocale({ locale }: Taken<'SET_LOCALE'>) {
  setIntl(createCatalogue(locale));
  showLanguage(locale);
  yield* put(actions.setLocaleReducer(locale));
}

export function* setLocaleManual({ locale }: Taken<'SET_LOCALE_MANUAL'>) {
  yield* call(() => storage.setItem(StorageKeys.MANUAL_LOCALE, locale));
  yield* put(actions.setLocaleReducer(locale));
  yield* call(() => updates.restart());
}
