import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Messages } from '@/messages/common';
import { showBriefMessage } from '@/services/notices';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly label: string;
  /** What is read out as the value. */
  readonly value?: string;
  readonly isAllowed: boolean;
  readonly onPress: () => unknown;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** A value that opens its editor. Without the right to change it, a press only says so. */
export function Guarded({ label, value, isAllowed, onPress, style, children }: Props) {
  const { formatMessage } = useIntl();
  return (
    <Pressable
      aria-label={value ? `${label}: ${value}` : label}
      onPress={() =>
        void (isAllowed
          ? onPress()
          : showBriefMessage(formatMessage(Messages.you_not_have_permission_for_this_action)))
      }
      style={style}
    >
      {children}
    </Pressable>
  );
}

/** Where a value would stand. */
const Nothing = () => <View style={styles.nothing} />;

/** A row with a name at the left and its value beside it. */
export const GuardedFact = ({ children, ...row }: Props) => (
  <Guarded {...row} style={styles.row}>
    <Text look="note" style={styles.label}>
      {row.label}
    </Text>
    <View style={styles.value}>{children || <Nothing />}</View>
  </Guarded>
);

const styles = StyleSheet.create({
  row: { minHeight: theme.touch, flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  label: { width: '33%' },
  value: { flex: 1 },
  nothing: { width: 48, height: 8, borderRadius: 4, backgroundColor: theme.colorNeutral20 },
});
