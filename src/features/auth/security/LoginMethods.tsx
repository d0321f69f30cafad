/*
 * Lists the two contacts of the user's organization, phone first, each with its icon and either
 * its masked value or advice on adding it. Everything is read from the store and nothing can be
 * edited here. The role of the user affects only the advice, not the rows that appear.
 */
import { useSelector } from 'react-redux';
import { IconVerifyEmail, IconVerifyPhone } from '@/icons/security';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/security';
import type { PropsOf } from '@/services/navigation';
import { isUserManager } from '@/services/session/roles';
import { handleDefaultEmail, handleDefaultPhone, maskString } from '@/services/words/text';
import { selectors } from '@/state';
import { StatusPill } from '@/ui/cards/StatusPill';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { LinedCard } from './LinedCard';
import { SecurityRow } from './SecurityRow';

/** The phone number and the e-mail address of the account or, if it has none, who can add them. */
export default function LoginMethods({ componentId }: PropsOf<'LOGIN_METHOD'>) {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  // A manager reads the admin warnings and anybody else the user warnings, in both rows.
  const isManager = isUserManager(organization);
  // The default helpers are applied before anything is decided: an empty result counts as a
  // missing contact, which brings the advice and the "waiting" pill. A contact that exists is
  // masked and has no pill.
  const contacts = [
    {
      icon: <IconVerifyPhone />,
      label: Common.phone_number,
      contact: handleDefaultPhone(organization?.phone),
      advice: isManager ? Messages.admin_warning_set_phone : Messages.user_warning_set_phone,
    },
    {
      icon: <IconVerifyEmail />,
      label: Messages.email_address,
      contact: handleDefaultEmail(organization?.email),
      advice: isManager ? Messages.admin_warning_set_email : Messages.user_warning_set_email,
    },
  ];
  return (
    <CardPage componentId={componentId} title={formatMessage(Messages.account_protection_login_method)}>
      <LinedCard>
        {contacts.map(({ icon, label, contact, advice }) => (
          <SecurityRow
            key={label.id}
            icon={icon}
            title={formatMessage(label)}
            notes={[contact ? maskString(contact) : formatMessage(advice)]}
            aside={!contact && <StatusPill tone="waiting" label={formatMessage(Messages.not_update)} />}
          />
        ))}
      </LinedCard>
    </CardPage>
  );
}
