import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconPlus } from '@/icons/signs';
import { Messages } from '@/messages/common';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { useIntl } from '../intl';
import { Text } from '../Text';

interface Props {
  readonly label: string;
  readonly onPressAdd: () => void;
  /** The rows that were added so far. */
  readonly children?: ReactNode;
}

/** A part of a form to which any number of items can be added. */
export function FormBlock({ label, onPressAdd, children }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Text role="heading" look="section" style={styles.label}>
          {label}
        </Text>
        <Pressable
          aria-label={`${formatMessage(Messages.add)}: ${label}`}
          onPress={onPressAdd}
          style={styles.add}
        >
          <IconPlus color={theme.colorPrimary} />
        </Pressable>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1 },
  add: {
    width: theme.touch,
    height: theme.touch,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius,
    backgroundColor: theme.colorPrimary20,
  },
});
