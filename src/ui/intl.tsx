import { createContext, Fragment, type ReactNode, useContext } from 'react';
import { useSelector } from 'react-redux';
import { createCatalogue, getIntl, type MessageCatalog } from '@/messages/catalogue';
import { selectors } from '@/state';

const IntlContext = createContext<MessageCatalog | undefined>(undefined);

/** Formats texts in the language of the screen. */
export const useIntl = () => useContext(IntlContext) ?? getIntl();

/** Provides texts. A new language remounts the content, so that no old text remains. */
export function IntlProvider({ children }: { readonly children: ReactNode }) {
  const locale = useSelector(selectors.getLocale);
  return (
    <IntlContext value={createCatalogue(locale)}>
      <Fragment key={locale}>{children}</Fragment>
    </IntlContext>
  );
}
