/*
 * Draws four reminder switches for settings of the user's organization in the store, and below
 * them the camera reminders. Each `ReminderSwitch` finds its texts in `reminders`, reads its state
 * from the store and dispatches a change of that one setting. The camera part does not use this
 * store for its options: it loads and saves them by `user_id`.
 */
import { useDispatch, useSelector } from 'react-redux';
import { Messages as Account } from '@/messages/accounttab';
import { Messages } from '@/messages/shiftReminders';
import type { PropsOf } from '@/services/navigation';
import { actions, selectors } from '@/state';
import { Card, CardLine } from '@/ui/cards/Card';
import { SwitchRow } from '@/ui/fields/SwitchRow';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { useSwitch } from '@/ui/useSwitch';
import { CameraReminders } from './CameraReminders';

/** The settings, in the words of the service, and what each of them is called. */
const reminders = {
  clock_in_notification: [Messages.clock_in_notification, Messages.clock_in_notification_desc],
  clock_out_notification: [Messages.clock_out_notification, Messages.clock_out_notification_desc],
  late_clock_in_notification: [Messages.tardiness_notification, Messages.tardiness_notification_desc],
  over_clock_out_notification: [Messages.overtime_notification, Messages.overtime_notification_desc],
} as const;
/**
 * The keys serve both to read the stored setting and to send its update, so they have to stay the
 * service's own field names.
 */
type Reminder = keyof typeof reminders;

function ReminderSwitch({ reminder }: { readonly reminder: Reminder }) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  // While there is no organization or no setting, the switch counts as off.
  const setting = useSelector(selectors.getUserOrganization)?.setting;
  // The computed key limits the update to this one setting, for example `{ clock_in_notification:
  // true, cb }`.
  const { isOn, toggle } = useSwitch(Boolean(setting?.[reminder]), (wanted, cb) =>
    dispatch(actions.updateUserSettings({ [reminder]: wanted, cb })),
  );
  const [label, note] = reminders[reminder];
  return <SwitchRow label={formatMessage(label)} note={formatMessage(note)} isOn={isOn} onToggle={toggle} />;
}

/** When the user wants to be reminded of shifts. */
export default function ReminderSettings({ componentId }: PropsOf<'SHIFT_NOTIFICATION_SETTING'>) {
  const { formatMessage } = useIntl();
  // The camera card waits for this id, since `CameraReminders` requests its options as soon as it
  // is drawn.
  const user_id = useSelector(selectors.getUserOrganization)?.user_id;
  return (
    <CardPage componentId={componentId} title={formatMessage(Account.config_alert_shift)}>
      <Card>
        <ReminderSwitch reminder="clock_in_notification" />
        <CardLine />
        <ReminderSwitch reminder="clock_out_notification" />
        <CardLine />
        <ReminderSwitch reminder="late_clock_in_notification" />
        <CardLine />
        <ReminderSwitch reminder="over_clock_out_notification" />
      </Card>
      {user_id ? (
        <Card>
          <CameraReminders user_id={user_id} />
        </Card>
      ) : null}
    </CardPage>
  );
}
