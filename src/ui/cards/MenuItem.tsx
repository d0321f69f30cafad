import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconRowChevron } from '@/icons/signs';
import { theme } from '@/theme';
import { Pressable, ringInside } from '../buttons/Pressable';
import { Text } from '../Text';

interface Props {
  readonly icon: ReactNode;
  readonly title: string;
  readonly value?: string;
  /** Replaces the chevron; null for a row that doesn't open anything. */
  readonly right?: ReactNode;
  readonly onPress?: () => void;
}

const chevron = <IconRowChevron color={theme.colorNeutral40} />;

/** A row of a `MenuCard`. */
export const MenuItem = ({ icon, title, value, right = chevron, onPress }: Props) => (
  <Pressable onPress={onPress} style={styles.row}>
    <View style={styles.icon}>{icon}</View>
    <View style={styles.rest}>
      <Text weight="medium" color="secondary" style={styles.title}>
        {title}
      </Text>
      {value ? <Text look="note">{value}</Text> : null}
      {right}
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { ...ringInside, flexDirection: 'row', alignItems: 'stretch' },
  icon: { width: 52, alignItems: 'center', justifyContent: 'center' },
  rest: {
    flex: 1,
    minHeight: 53,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.card,
    paddingVertical: theme.space.label,
    paddingRight: theme.space.page,
    borderTopWidth: 1,
    borderColor: theme.colorNeutral10,
  },
  title: { flex: 1 },
});
