import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { SignupOptionsIllustration } from '@/icons/SignupOptionsIllustration';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/companySetup';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { PhoneNumberInput } from '@/ui/fields/PhoneNumberInput';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { ChoiceTile } from '../ChoiceTile';
import type { Answers } from './answers';
import { sizes } from './options';

export interface PageProps {
  readonly answers: Answers;
  readonly change: (answers: Partial<Answers>) => void;
}

/** Asks for an address and a number only if the service has none. */
export function CompanyPage({ answers, change, error }: PageProps & { readonly error?: string }) {
  const { formatMessage } = useIntl();
  const { need_field_update = [] } = useSelector(selectors.getShop);
  return (
    <>
      <View style={styles.picture}>
        <SignupOptionsIllustration width={170} />
      </View>
      <Text>{formatMessage(Messages.know_your_business)}</Text>
      <FormInput
        required
        label={formatMessage(Messages.company_name)}
        placeholder={formatMessage(Messages.placeholder_business_name)}
        value={answers.name}
        onChangeText={name => change({ name })}
        error={error}
      />
      {need_field_update.includes('email') && (
        <FormInput
          label={formatMessage(Common.email)}
          placeholder={formatMessage(Messages.business_contact_email)}
          keyboardType="email-address"
          autoCapitalize="none"
          value={answers.email}
          onChangeText={email => change({ email })}
        />
      )}
      {need_field_update.includes('phone') && (
        <PhoneNumberInput
          label={formatMessage(Common.phone_number)}
          phoneNumber={answers.phone}
          updatePhoneNumber={phone => change({ phone })}
        />
      )}
      <Text role="heading" bold color="secondary">
        {formatMessage(Messages.number_of_employees)}
      </Text>
      <View role="radiogroup" aria-label={formatMessage(Messages.number_of_employees)} style={styles.sizes}>
        {sizes.map(({ label, value }) => (
          <ChoiceTile
            key={value}
            role="radio"
            label={label}
            isChosen={answers.size === value}
            onPress={() => change({ size: value })}
            style={styles.size}
          >
            <Text color="secondary">{label}</Text>
          </ChoiceTile>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center' },
  sizes: { flexDirection: 'row', gap: theme.space.label },
  size: { flex: 1, paddingHorizontal: 0 },
});
