import { StyleSheet, View } from 'react-native';
import { IconInviteChevron, IconInviteHandPhone } from '@/icons/signIn';
import { Messages } from '@/messages/signIn';
import { eventTrack } from '@/services/analytics';
import { gotoRoute } from '@/services/navigation';
import { useIntl } from '@/ui/intl';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

function gotoJoinTeam() {
  eventTrack('Press Join Team Login Page');
  gotoRoute('JOIN_YOUR_TEAM');
}

/** For employees who are looking for a way to sign up: their manager has to invite them. */
export function JoinTeamCard() {
  const { formatMessage } = useIntl();
  return (
    <Pressable onPress={gotoJoinTeam} style={styles.card}>
      <IconInviteHandPhone />
      <View style={styles.texts}>
        <Text weight="semiBold" color="secondary">
          {formatMessage(Messages.dont_have_account)}
        </Text>
        <Text size={14} color="neutral60">
          {formatMessage(Messages.accept_the_invite)}
        </Text>
      </View>
      <IconInviteChevron />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: theme.radius,
    backgroundColor: theme.background,
  },
  texts: { flex: 1 },
});
