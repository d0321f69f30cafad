import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { IconSelectArrow } from '@/icons/fields';
import { Messages } from '@/messages/employees';
import { newValues } from '@/services/employees/values';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { FormBody } from '@/ui/form/FormBody';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { DetailFields, MainFields } from './fields';
import { useEmployeeForm } from './useEmployeeForm';

interface FoldProps {
  readonly isOpen: boolean;
  readonly onPress: () => void;
}

function Fold({ isOpen, onPress }: FoldProps) {
  const { formatMessage } = useIntl();
  return (
    <Pressable aria-expanded={isOpen} onPress={onPress} style={styles.fold}>
      <Text bold color="primary">
        {formatMessage(Messages.details)}
      </Text>
      <View style={isOpen && styles.upwards}>
        <IconSelectArrow width={18} height={9} color={theme.colorPrimary} />
      </View>
    </Pressable>
  );
}

/** A name and a phone number or e-mail address are enough; the rest can be filled in later. */
export function NewEmployee({ componentId }: { readonly componentId: string }) {
  const organization = useSelector(selectors.getUserOrganization);
  const dialCode = useSelector(selectors.getDialCodeByLocation);
  const form = useEmployeeForm({ componentId, start: newValues(dialCode, organization) });
  const [isOpen, setOpen] = useState(false);
  return (
    <FormBody>
      <MainFields form={form} />
      <Fold isOpen={isOpen} onPress={() => setOpen(!isOpen)} />
      {isOpen && <DetailFields form={form} />}
    </FormBody>
  );
}

const styles = StyleSheet.create({
  fold: {
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.label,
  },
  upwards: { transform: [{ rotate: '180deg' }] },
});
