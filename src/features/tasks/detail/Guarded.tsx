import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Messages } from '@/messages/common';
import { showBriefMessage } from '@/services/notices';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Card } from '@/ui/cards/Card';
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

/** A card whose rows are tall enough to be pressed, and need no room between them. */
export const FactCard = ({ children }: Pick<Props, 'children'>) => (
  <Card style={styles.card}>{children}</Card>
);

/** Where a value would stand. */
export const Nothing = () => <View style={styles.nothing} />;

/** A row with a name at the left and its value beside it. */
export const FactRow = ({ label, children }: Pick<Props, 'label' | 'children'>) => (
  <View style={styles.row}>
    <Text look="note" style={styles.label}>
      {label}
    </Text>
    <View style={styles.value}>{children}</View>
  </View>
);

export const GuardedFact = ({ children, ...row }: Props) => (
  <Guarded {...row}>
    <FactRow label={row.label}>{children || <Nothing />}</FactRow>
  </Guarded>
);

const styles = StyleSheet.create({
  card: { gap: 0, paddingVertical: theme.space.label },
  // As tall as a field: if the rows moved when one leaves it, that press would miss the next one.
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  label: { width: '33%' },
  value: { flex: 1 },
  nothing: {
    width: 48,
    height: 8,
    marginVertical: theme.space.label,
    borderRadius: 4,
    backgroundColor: theme.colorNeutral20,
  },
});
