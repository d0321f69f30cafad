import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconPlus } from '@/icons/signs';
import { Messages } from '@/messages/common';
import { theme } from '@/theme';
import { IconButton } from '../buttons/IconButton';
import { Field } from '../fields/Field';
import { useIntl } from '../intl';
import { Text } from '../Text';

export interface FormBlockProps {
  readonly label: string;
  readonly required?: boolean;
  /** What is wrong with the items. */
  readonly error?: string;
  /** Missing while nothing more may be added. */
  readonly onPressAdd?: () => void;
  /** An item is on its way. */
  readonly isBusy?: boolean;
  /** The rows that were added so far. */
  readonly children?: ReactNode;
}

/** A part of a form to which any number of items can be added. */
export function FormBlock({ label, required, error, onPressAdd, isBusy, children }: FormBlockProps) {
  const { formatMessage } = useIntl();
  return (
    <Field error={error} style={styles.block}>
      <View style={styles.head}>
        <Text role="heading" look="section" style={styles.label}>
          {label}
          {required && <Text color="error"> *</Text>}
        </Text>
        {isBusy && <ActivityIndicator color={theme.colorPrimary} />}
        <IconButton
          label={`${formatMessage(Messages.add)}: ${label}`}
          disabled={!onPressAdd}
          onPress={onPressAdd}
          style={styles.add}
        >
          <IconPlus color={onPressAdd ? theme.colorPrimary : theme.colorNeutral40} />
        </IconButton>
      </View>
      {children}
    </Field>
  );
}

const styles = StyleSheet.create({
  block: { gap: theme.space.card },
  head: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  label: { flex: 1 },
  add: { borderRadius: theme.radius, backgroundColor: theme.colorPrimary20 },
});
