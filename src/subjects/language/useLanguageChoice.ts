import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { Messages } from '@/messages/common';
import { loadScreen } from '@/platform/navigation';
import { actions } from '@/state';
import { useIntl } from '@/ui/intl';
import { showActionSheet } from '@/ui/showActionSheet';

const locales = ['en', 'vi'] as const;

/** Lets the user select a language. The app then restarts in it, even if it is the current one. */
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
