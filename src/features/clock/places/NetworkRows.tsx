import type { MessageEntry } from '@/messages/catalogue';
import { Messages as Lists } from '@/messages/lists';
import { AppButton } from '@/ui/buttons/Button';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import type { PlaceForm } from './usePlaceForm';

interface Props {
  readonly form: PlaceForm;
  readonly nameLabel: MessageEntry;
  /** That of the address by which the network is known. */
  readonly label: string;
  readonly value?: string;
  readonly onChange: (typed: string) => void;
  readonly placeholder?: MessageEntry;
  /** Reads the network that the device is in. */
  readonly reading?: {
    readonly label: MessageEntry;
    readonly busy?: boolean;
    readonly onPress: () => unknown;
  };
}

/** The name and the address of a network. */
export function NetworkRows({ form, nameLabel, label, value, onChange, placeholder, reading }: Props) {
  const { formatMessage } = useIntl();
  const { values, change } = form;
  return (
    <>
      <FormInput
        required
        label={formatMessage(nameLabel)}
        placeholder={formatMessage(Lists.please_type)}
        value={values.name ?? ''}
        onChangeText={name => change({ name })}
      />
      <FormInput
        required
        label={label}
        placeholder={formatMessage(placeholder ?? Lists.please_type)}
        autoCapitalize="none"
        value={value ?? ''}
        onChangeText={onChange}
      />
      {reading && (
        <AppButton
          transparent
          disabled={reading.busy}
          label={formatMessage(reading.label)}
          onPress={() => void reading.onPress()}
        />
      )}
    </>
  );
}
