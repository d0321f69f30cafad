import { Messages } from '@/messages/notifications';
import type { PropsOf } from '@/services/navigation';
import { Card } from '@/ui/cards/Card';
import { SwitchRow } from '@/ui/fields/SwitchRow';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Section } from '@/ui/Section';

const kinds = [
  Messages.setting_notification_request,
  Messages.setting_notification_comment,
  Messages.setting_notification_activity,
];

/** The service has no such choices yet. */
export default function NotificationSettings({ componentId }: PropsOf<'SETTING_NOTIFICATION'>) {
  const { formatMessage } = useIntl();
  return (
    <CardPage componentId={componentId} title={formatMessage(Messages.setting_notification)}>
      <Section title={formatMessage(Messages.setting_notification_title)}>
        <Card>
          {kinds.map(kind => (
            <SwitchRow key={kind.id} disabled label={formatMessage(kind)} isOn={false} onToggle={() => {}} />
          ))}
        </Card>
      </Section>
    </CardPage>
  );
}
