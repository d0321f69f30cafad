/*
 * Offers one preferred way to sign up as the main button and leaves the rest to SignInMethods
 * below it. Phone and e-mail lead to the page where the contact is typed, in signup mode, while
 * the other providers are entered from here with the flow that this page creates.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SignupOptionsIllustration } from '@/icons/SignupOptionsIllustration';
import { Messages } from '@/messages/signIn';
import { gotoPhoneInput } from '@/services/navigation';
import { theme } from '@/theme';
import { useTopBar } from '@/ui/bars/useTopBar';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { FormBody } from '@/ui/form/FormBody';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { getMethods, isContact, type MethodKey } from '../methods';
import { SignInMethods } from '../SignInMethods';
import { createFlow } from '../signInFlow';
import { enterBySocial } from '../social';
import { Divider } from './Divider';

/** The device's own account comes first, because it needs no typing. Not every build offers every provider. */
const preferred: readonly MethodKey[] = ['apple', 'gmail', 'facebook', 'azure', 'email'];

/**
 * Goes by the order of preferred, not by that of getMethods: if facebook and email are offered,
 * facebook wins. If none of the preferred is offered, the first method at all is taken, and an
 * empty list gives undefined.
 */
function findMethod() {
  const methods = getMethods();
  for (const key of preferred) {
    const method = methods.find(one => one.key === key);
    if (method) return method;
  }
  return methods[0];
}

const typeContact = (defautl_sign_type: 'phone' | 'email') =>
  gotoPhoneInput({ mode: 'signup', defautl_sign_type });

/** Offers founders of a workplace all ways to get an account. */
export default function SignUpOptions({ componentId }: { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const { width } = useWindowDimensions();
  // Both initializers keep their first result for the life of the page. A new flow on each render
  // would lose what earlier steps had put on it.
  const [flow] = useState(() => createFlow('signup'));
  const [method] = useState(findMethod);
  useTopBar(componentId, { visible: true, title: '', borderless: true });
  // Stands below the hooks, because React needs them called in the same order on each render.
  if (!method) return null;
  const { key, label } = method;
  const signUpWith = formatMessage(Messages.sign_up_with);
  // The picture is at most 323 wide. In a window of 300 with a section space of 16 it would get
  // 300 - 2 * 16 = 268.
  return (
    <FormBody>
      <Text role="heading" look="large" align="center">
        {formatMessage(Messages.create_your_business)}
      </Text>
      <View style={styles.picture}>
        <SignupOptionsIllustration width={Math.min(323, width - 2 * theme.space.section)} />
      </View>
      <Text align="center">{formatMessage(Messages.sign_up_description)}</Text>
      <RoundButton
        label={`${signUpWith} ${formatMessage(label)}`}
        onPress={() => (isContact(key) ? typeContact(key) : void enterBySocial(flow, key))}
      />
      <Divider text={`${formatMessage(Messages.or)}, ${signUpWith}`.toLowerCase()} />
      <SignInMethods flow={flow} selected={key} onChoose={typeContact} />
    </FormBody>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });
