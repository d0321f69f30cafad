import { IconDeviceWeb } from '@/icons/security';
import { Messages as Account } from '@/messages/accounttab';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/webAdmin';
import { back, type PropsOf } from '@/services/navigation';
import { AppButton } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { Card } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import { useWebAdmin } from './useWebAdmin';

/** Asks whether the browser whose code was scanned may sign in to the management site. */
export default function WebAdmin(props: PropsOf<'ADMIN_PANEL_LOGIN'>) {
  const { componentId } = props;
  const { formatMessage } = useIntl();
  const { browser, busy, confirm } = useWebAdmin(props);
  const cancel = (
    <AppButton bordered label={formatMessage(Common.cancel)} onPress={() => back(componentId)} />
  );
  return (
    <CardPage
      componentId={componentId}
      title={formatMessage(Account.confirm_admin_login)}
      foot={
        <ButtonRow style={{ flex: 1 }}>
          {cancel}
          {confirm ? <AppButton busy={busy} label={formatMessage(Common.confirm)} onPress={confirm} /> : null}
        </ButtonRow>
      }
    >
      <Loaded load={browser}>
        {({ client_platform = '', client_name = '', client_ip = '' }) => (
          <>
            <Text>{formatMessage(Messages.confirm_admin_login_desc)}</Text>
            <Card>
              <IconDeviceWeb width={48} height={48} />
              <Fact
                bold
                label={formatMessage(Messages.browser)}
                value={`${client_platform}, ${client_name}`}
              />
              <Fact bold label={formatMessage(Messages.ip)} value={client_ip} />
            </Card>
            <Text look="note">{formatMessage(Messages.confirm_admin_login_confirm_msg)}</Text>
          </>
        )}
      </Loaded>
    </CardPage>
  );
}
