import { cloneElement, createContext, Fragment, type ReactElement, type ReactNode, useContext } from 'react';
import { useSelector } from 'react-redux';
import { createCatalogue, getIntl, type MessageCatalog } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { showBriefMessage } from '@/services/notices';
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
  /** Checked instead of the user's own privileges, for example those within one task. */
  readonly externalPrivileges?: Readonly<Record<string, unknown>>;
  /** Shows the control even without the privilege; pressing it then explains what is missing. */
  readonly isDisabled?: boolean;
  readonly children: ReactElement<{ onPress?: () => void }>;
}

export function PrivilegeGate({ privilegeKey, externalPrivileges, isDisabled, children }: GateProps) {
  const { formatMessage } = useIntl();
  const own = useContext(PrivilegesContext)?.keys;
  if ((externalPrivileges ?? own)?.[privilegeKey]) return children;
  if (!isDisabled) return null;
  return cloneElement(children, {
    onPress: () => showBriefMessage(formatMessage(Messages.you_not_have_permission_for_this_action)),
  });
}
