import type { ReactNode } from 'react';
import { type PressableProps, StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { Text } from '../Text';

interface Props extends Pick<PressableProps, 'onPress'> {
  readonly title: string;
  readonly note: string;
  readonly left?: ReactNode;
  readonly right: ReactNode;
}

/** A card of its own that can be pressed, with a title and what it means. */
export const CardRow = ({ title, note, left, right, ...pressable }: Props) => (
  <Pressable {...pressable} style={styles.row}>
    {left}
    <View style={styles.texts}>
      <Text weight="semiBold" color="secondary">
        {title}
      </Text>
      <Text look="note">{note}</Text>
    </View>
    {right}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.card,
    padding: theme.space.page,
    borderRadius: theme.radius,
    backgroundColor: theme.background,
  },
  texts: { flex: 1 },
});
