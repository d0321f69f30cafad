/*
 * Draws the page for entering an e-mail address or a phone number, while useSignIn holds the
 * values, the errors and the actions. The mode decides the heading, the label of the main button
 * and whether the referral code and the card for joining a team appear. The keyboard's submit key
 * and the main button lead to the same goOn. The referral field and the other sign-in methods
 * share one flow, so a code typed here is on it when a method is chosen.
 */
import { StyleSheet, View } from 'react-native';
import { Messages as Auth } from '@/messages/auth';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/signIn';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { PhoneNumberInput } from '@/ui/fields/PhoneNumberInput';
import { TextInput } from '@/ui/fields/TextInput';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { HiddenTarget } from '../HiddenTarget';
import { SignInMethods } from '../SignInMethods';
import { Divider } from './Divider';
import { EntryPage } from './EntryPage';
import { EnvironmentSwitch } from './EnvironmentSwitch';
import { JoinTeamCard } from './JoinTeamCard';
import { ReferralCode } from './ReferralCode';
import { type SignInProps, useSignIn } from './useSignIn';

/**
 * Declaration merging adds the props under the name of the route. It concerns types only and
 * registers no screen.
 */
declare module '@/services/navigation' {
  interface ScreenProps {
    INPUT_PHONE_EMAIL: SignInProps;
  }
}

function useTitle({ mode, shop }: SignInProps) {
  const { formatMessage } = useIntl();
  if (mode === 'signup') return formatMessage(Messages.create_your_business);
  if (mode !== 'switch') return formatMessage(Messages.sign_in_to_hoxly);
  // The name stands on a line of its own, and a missing shop leaves that line empty.
  return `${formatMessage(Messages.switch_business_to)}\n${shop?.name ?? ''}`;
}

/** Signs users in, signs them up, or switches them to another of their workplaces. */
export default function SignIn({ componentId, ...props }: SignInProps & { readonly componentId: string }) {
  // The default reaches this variable only. useTitle and useSignIn get the props as they came, so
  // each has to cope with a missing mode itself.
  const { mode = 'signin' } = props;
  const { formatMessage } = useIntl();
  const title = useTitle(props);
  const entry = useSignIn(props);
  // The heading and the divider further down both report taps to useSignIn, whose canChangeServers
  // decides whether the switch of servers is drawn.
  const heading = (
    <HiddenTarget onTap={entry.tapTitle}>
      <Text role="heading" look="large">
        {title}
      </Text>
    </HiddenTarget>
  );
  return (
    <EntryPage componentId={componentId} title={heading}>
      {entry.contact === 'email' ? (
        <TextInput
          label={formatMessage(Common.email)}
          placeholder={formatMessage(Messages.enter_email_placeholder)}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
          returnKeyType="done"
          value={entry.email}
          onChangeText={entry.setEmail}
          error={entry.errors.email}
          onSubmitEditing={entry.goOn}
        />
      ) : (
        <PhoneNumberInput
          label={formatMessage(Common.phone_number)}
          phoneNumber={entry.phone}
          updatePhoneNumber={entry.setPhone}
          error={entry.errors.phone}
          onSubmitEditing={entry.goOn}
        />
      )}
      {mode === 'signup' && <ReferralCode flow={entry.flow} />}
      <RoundButton
        label={formatMessage(mode === 'signup' ? Messages.sign_up : Auth.sign_in)}
        onPress={entry.goOn}
      />
      {entry.canChangeServers && <EnvironmentSwitch />}
      <HiddenTarget onTap={entry.tapOr}>
        <Divider text={formatMessage(Messages.or).toLowerCase()} />
      </HiddenTarget>
      <SignInMethods flow={entry.flow} selected={entry.contact} onChoose={entry.choose} />
      {mode !== 'switch' && (
        <View style={styles.bottom}>
          <JoinTeamCard />
        </View>
      )}
    </EntryPage>
  );
}

/**
 * The block takes the height that is left and sets the card at its lower edge; without spare
 * height the card just follows the methods.
 */
const styles = StyleSheet.create({
  bottom: { flexGrow: 1, justifyContent: 'flex-end' },
});
