import { StyleSheet } from 'react-native';
import { CustomIcon } from '@/icons/CustomIcon';
import { Messages } from '@/messages/common';
import { showBriefMessage } from '@/services/notices';
import type { Decision, Person } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Avatar } from '@/ui/cards/Avatar';
import { StatusPill } from '@/ui/cards/StatusPill';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { explainDecision, isApproved } from './approval';

interface Props {
  readonly approver: Person;
  /** Undefined until this person has decided. */
  readonly decision?: Decision;
  readonly isCurrent: boolean;
}

/** A press on somebody who has decided tells when and why. */
export function ApproverRow({ approver, decision, isCurrent }: Props) {
  const { formatMessage } = useIntl();
  return (
    <Pressable
      role={decision ? 'button' : 'none'}
      disabled={!decision}
      onPress={() => decision && showBriefMessage(explainDecision(decision), true)}
      style={styles.row}
    >
      <Avatar user={approver} size={32} />
      <Text color="secondary" bold={isCurrent} style={styles.name}>
        {approver.name}
      </Text>
      {decision && (
        <StatusPill
          label={formatMessage(isApproved(decision) ? Messages.approved : Messages.denied)}
          tone={isApproved(decision) ? 'good' : 'bad'}
        />
      )}
      {decision && <CustomIcon name="information-circle" size={20} color={theme.colorNeutral60} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: theme.touch, flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  name: { flex: 1 },
});
