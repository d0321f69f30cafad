/*
 * Shows a row for the phone number and one for the e-mail address, leaving out a contact that is
 * empty, and reports the provider of the row that is pressed. Contacts appear in masked form only.
 */
import { StyleSheet, View } from 'react-native';
import { IconSecurityRowChevron, IconVerifyEmail, IconVerifyPhone } from '@/icons/security';
import { Messages } from '@/messages/signIn';
import { handleDefaultEmail, handleDefaultPhone, maskString } from '@/services/text';
import { useIntl } from '@/ui/intl';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

interface Props {
  readonly user: { readonly phone?: string; readonly email?: string };
  readonly onChoose: (provider: 'phone' | 'email') => void;
}

/** Lets the user choose where to receive a verification code. */
export function VerificationMethods({ user, onChoose }: Props) {
  const { formatMessage } = useIntl();
  const phone = maskString(handleDefaultPhone(user.phone));
  const email = maskString(handleDefaultEmail(user.email));
  // The contact decides whether a row appears, and the body is what it says: the number is set in
  // a sentence, the address stands alone. The constant types keep each provider within what
  // onChoose accepts.
  const rows = [
    {
      provider: 'phone',
      icon: <IconVerifyPhone />,
      title: Messages.verify_phone_number,
      contact: phone,
      body: formatMessage(Messages.receive_verification_code_through, { contact: phone }),
    },
    {
      provider: 'email',
      icon: <IconVerifyEmail />,
      title: Messages.verify_email,
      contact: email,
      body: email,
    },
  ] as const;
  // An empty contact turns its row into false, which React draws as nothing, so a user with
  // neither contact sees no rows.
  return rows.map(
    ({ provider, icon, title, contact, body }) =>
      contact !== '' && (
        <Pressable key={provider} onPress={() => onChoose(provider)} style={styles.row}>
          {icon}
          <View style={styles.texts}>
            <Text weight="medium" color="secondary">
              {formatMessage(title)}
            </Text>
            <Text size={14} color="neutral60">
              {body}
            </Text>
          </View>
          <IconSecurityRowChevron width={16} height={16} />
        </Pressable>
      ),
  );
}

/**
 * The texts take the width between the icon and the chevron, which keeps the chevrons at the right
 * edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: theme.radius,
    backgroundColor: theme.background,
  },
  texts: { flex: 1 },
});
