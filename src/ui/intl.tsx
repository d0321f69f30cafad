import { createContext, Fragment, type ReactNode, useContext } from 'react';
import { useSelector } from 'react-redux';
import { createCatalogue, getIntl, type MessageCatalog } from '@/messages/catalogue';
import { type Privileges, selectors } from '@/state';

const IntlContext = createContext<MessageCatalog | undefined>(undefined);

/** Formats texts in the language of the screen. */
export const useIntl = () => useContext(IntlContext) ?? getIntl();

const PrivilegesContext = createContext<Privileges | undefined>(undefined);

/** Provides texts and privileges. A new language remounts the content, so that no old text remains. */
export function SystemProvider({ children }: { readonly children: ReactNode }) {
  const locale = useSelector(selectors.getLocale);
  const privileges = useSelector(selectors.getPrivilege);
  return (
    <PrivilegesContext value={privileges}>
      <IntlContext value={createCatalogue(locale)}>
        <Fragment key={locale}>{children}</Fragment>
      </IntlContext>
    </PrivilegesContext>
  );
}

interface GateProps {
  readonly privilegeKey: string;
  readonly children: ReactNode;
}

/** Shows what only users with this privilege may see. */
export const PrivilegeGate = ({ privilegeKey, children }: GateProps) =>
  useContext(PrivilegesContext)?.keys?.[privilegeKey] ? children : null;
