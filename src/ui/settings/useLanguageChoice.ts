import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { Messages } from '@/messages/common';
import { loadScreen } from '@/platform/navigation';
import { actions } from '@/state';
import { useIntl } from '../intl';
import { showActionSheet } from '../showActionSheet';

const locales = ['en', 'vi'] as const;

/** Lets the user choose the language; the app then starts anew in it, also when it is the one in use. */
export function useLanguageChoice() {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  useEffect(() => void loadScreen('ACTION_SHEET'), []);
  return async () => {
    const chosen = await showActionSheet({ options: locales.map(locale => formatMessage(Messages[locale])) });
    const locale = chosen === undefined ? undefined : locales[chosen];
    if (locale) dispatch(actions.setLocaleManual(locale));
  };
}
