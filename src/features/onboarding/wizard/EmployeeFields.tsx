import { StyleSheet, View } from 'react-native';
import { IconShowMoreChevron } from '@/icons/organization';
import { Messages as Common } from '@/messages/common';
import { Messages as Staff } from '@/messages/employees';
import { Messages } from '@/messages/organization';
import { back, getComponentId, gotoRoute } from '@/services/navigation';
import type { Unit } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { PhoneNumberInput } from '@/ui/fields/PhoneNumberInput';
import { FormButton } from '@/ui/form/FormButton';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { WizardEmployeeRow } from './setup';

interface Props {
  readonly row: WizardEmployeeRow;
  readonly groups: readonly Unit[];
  readonly defaultGroup?: Unit;
  readonly onChange: (part: Partial<WizardEmployeeRow>) => void;
  /** Missing for the only row. */
  readonly onDelete?: () => void;
}

function MoreFields({ row, groups, defaultGroup, onChange }: Props) {
  const { formatMessage } = useIntl();
  const group = row.position ?? defaultGroup;
  const chooseGroup = () =>
    gotoRoute('MODAL_LIST_ITEM', {
      listData: groups,
      data: group,
      onItemSelect(position) {
        back(getComponentId());
        onChange({ position });
      },
    });
  return (
    <>
      <FormInput
        label={formatMessage(Messages.email_option)}
        placeholder={formatMessage(Common.email)}
        keyboardType="email-address"
        autoCapitalize="none"
        value={row.email}
        onChangeText={email => onChange({ email })}
        disabled={row.isMade}
      />
      <PhoneNumberInput
        label={formatMessage(Messages.phone_option)}
        placeholder={formatMessage(Common.phone_number)}
        phoneNumber={row.phone}
        updatePhoneNumber={phone => onChange({ phone })}
        phoneCode={row.phonecode}
        updatePhoneCode={phonecode => onChange({ phonecode })}
        disabled={row.isMade}
      />
      <FormButton
        label={formatMessage(Staff.group_access)}
        value={group?.name}
        onPress={chooseGroup}
        disabled={row.isMade}
      />
    </>
  );
}

export function EmployeeFields(props: Props) {
  const { row, onChange, onDelete } = props;
  const { formatMessage } = useIntl();
  return (
    <View style={styles.row}>
      {onDelete && !row.isMade && (
        <Pressable onPress={onDelete} style={styles.delete}>
          <Text look="note" bold color="error">
            {formatMessage(Common.delete)}
          </Text>
        </Pressable>
      )}
      <FormInput
        required
        label={formatMessage(Common.full_name)}
        value={row.name}
        onChangeText={name => onChange({ name })}
        disabled={row.isMade}
      />
      {row.show ? (
        <MoreFields {...props} />
      ) : (
        <Pressable onPress={() => onChange({ show: true })} style={styles.more}>
          <Text look="note" color="active">
            {formatMessage(Messages.more_details)}
          </Text>
          <IconShowMoreChevron color={theme.colorActive} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: theme.space.card,
    padding: theme.space.card,
    borderRadius: theme.radius,
    borderWidth: 1,
    borderColor: theme.colorNeutral20,
  },
  delete: {
    minHeight: theme.touch,
    alignSelf: 'flex-end',
    justifyContent: 'center',
    marginVertical: -theme.space.card,
  },
  more: {
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.label,
  },
});
