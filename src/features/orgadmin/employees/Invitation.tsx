import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/employees';
import { useSubmit } from '@/records/useSubmit';
import { showBriefMessage } from '@/services/notices';
import { handleDefaultEmail } from '@/services/words/text';
import type { EmployeeDetail } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { inviteAgain } from './calls';

/** Shown while an employee who was invited by e-mail hasn't signed in yet. */
export function Invitation({ record }: { readonly record: EmployeeDetail }) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();
  const [isSent, setSent] = useState(false);
  if (!record.is_not_login_before || !handleDefaultEmail(record.email ?? '')) return null;

  const invite = () =>
    submit(() => inviteAgain(record.id), {
      onSent() {
        setSent(true);
        showBriefMessage(formatMessage(Messages.invitation_resent));
      },
      onRefused: () => showBriefMessage(formatMessage(Messages.connect_server_error)),
      isRepeatable: true,
    });
  const isOff = busy || isSent;
  return (
    <View style={styles.notice}>
      <Text look="note" numberOfLines={2} style={styles.text}>
        {formatMessage(Messages.wait_for_accept)}
      </Text>
      <Pressable disabled={isOff} onPress={invite} style={styles.button}>
        <Text look="note" bold color={isOff ? 'neutral40' : 'active'}>
          {formatMessage(Messages.invite_again)}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.card,
    paddingHorizontal: theme.space.card,
    paddingVertical: theme.space.tight,
    borderRadius: theme.radius,
    backgroundColor: theme.colorActive20,
  },
  text: { flex: 1 },
  button: { minHeight: theme.touch, justifyContent: 'center' },
});
