/*
 * Holds the parts of the request page that look the same for each type: the title with the status,
 * the requester, the reason and the last decision. They are independent of each other, take the
 * request as their only prop and keep no state. The cards for the reason and the decision vanish
 * if the request has nothing for them, so the page can place them without checks.
 */
import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/requestDetail';
import { formatWithShopFormats } from '@/services/dates';
import type { EmployeeRequest } from '@/state';
import { RequestStatus } from '@/subjects/requests/RequestStatus';
import { nameType } from '@/subjects/requests/values';
import { theme } from '@/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { Card, CardLine } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { Words } from '../Words';

/**
 * The early copy from a list is passed here as well as the loaded record, so fields other than the
 * ones a list is sure to have must be treated as optional.
 */
interface Props {
  readonly request: EmployeeRequest;
}

/** The type of the request, and how it stands. */
export const RequestTitle = ({ request }: Props) => (
  <View style={styles.line}>
    <Text role="heading" look="title" style={styles.grow}>
      {nameType(request)}
    </Text>
    <RequestStatus status={request.status} />
  </View>
);

/** Who asks. */
export function RequesterCard({ request }: Props) {
  const { formatMessage } = useIntl();
  // The three places and the serial are optional. The line below the name is drawn if at least one
  // of them is there, so that it does not end the card with nothing under it. The time of creation
  // is left out if it is missing, as there would be nothing to format.
  const { user_obj, created_at, branch_obj, department_obj, position_obj, serial } = request;
  return (
    <Card>
      <View style={styles.line}>
        <Avatar size={48} user={user_obj} />
        <View style={styles.grow}>
          <Text bold color="secondary">
            {user_obj?.name}
          </Text>
          {created_at ? (
            <Text look="note">{formatWithShopFormats(created_at).format('DD/MM, HH:mm')}</Text>
          ) : null}
        </View>
      </View>
      {branch_obj || department_obj || position_obj || serial ? <CardLine /> : null}
      <Fact label={formatMessage(Lists.branch)} value={branch_obj?.name} />
      <Fact label={formatMessage(Lists.department)} value={department_obj?.name} />
      <Fact label={formatMessage(Lists.position)} value={position_obj?.name} />
      <Fact label={formatMessage(Messages.serial)} value={serial} />
    </Card>
  );
}

/** Why, in the words of who asks. */
export function ReasonCard({ request: { reason, note } }: Props) {
  const { formatMessage } = useIntl();
  // The two fields are alternatives: an empty `reason` gives way to `note`, and if both are filled
  // only `reason` is shown.
  const words = reason || note;
  // Without this the card would show its caption with no words below.
  if (!words) return null;
  return (
    <Card style={styles.reason}>
      <Text look="note">{`${formatMessage(Common.reason)}/${formatMessage(Lists.note)}`}</Text>
      <Text selectable color="secondary">
        {words}
      </Text>
    </Card>
  );
}

/** Who has decided last, and why. */
export function DecisionCard({ request: { confirm_user_obj, updated_at, confirm_reason } }: Props) {
  const { formatMessage } = useIntl();
  // The name decides whether the card is there at all; a date or a reason without a name does not
  // bring it up.
  if (!confirm_user_obj?.name) return null;
  // The time is that of the request's last update. A missing one is passed on as it is, since
  // formatting it would not give a meaningful date.
  const time = updated_at && formatWithShopFormats(updated_at).format('DD/MM/YYYY HH:mm');
  return (
    <Card>
      <Fact label={formatMessage(Common.approver)} value={confirm_user_obj.name} />
      <Fact label={formatMessage(Messages.approval_date)} value={time} />
      <Words label={Messages.feedback} words={confirm_reason} />
    </Card>
  );
}

/**
 * `grow` lets the text take the free width, which pushes the status to the far end of the title's
 * line.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  grow: { flex: 1 },
  reason: { gap: theme.space.tight },
});
