import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconChevronDown } from '@/icons/signs';
import { type TextColor, theme } from '@/theme';
import { MaybePressable } from '../buttons/MaybePressable';
import { Text } from '../Text';

interface Props {
  readonly title: string;
  /** Follows the title in a quieter type. */
  readonly note?: string;
  readonly color?: TextColor;
  /** The colour by which people know the group. */
  readonly mark?: string;
  /** A control at the end of the line. */
  readonly right?: ReactNode;
  /** Whether the rows of a group that can be folded show. */
  readonly isOpen?: boolean;
  /** Folds the group. */
  readonly onPress?: () => void;
}

/** Names the rows below it in a long list. */
export const GroupHead = ({ title, note, color = 'secondary', mark, right, isOpen, onPress }: Props) => (
  <View style={[styles.head, !onPress && styles.band]}>
    <MaybePressable aria-expanded={isOpen} onPress={onPress} style={styles.main}>
      {onPress && (
        <View style={!isOpen && styles.folded}>
          <IconChevronDown color={theme.colorSecondary} />
        </View>
      )}
      {mark ? <View style={[styles.mark, { backgroundColor: mark }]} /> : null}
      <Text role={onPress ? undefined : 'heading'} bold color={color} numberOfLines={2} style={styles.title}>
        {title}
        {note ? <Text color="neutral60">{note}</Text> : null}
      </Text>
    </MaybePressable>
    {right}
  </View>
);

const styles = StyleSheet.create({
  // Opaque, because rows pass below it.
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.label,
    paddingHorizontal: theme.space.page,
    backgroundColor: theme.white,
  },
  band: { backgroundColor: theme.background },
  main: {
    flex: 1,
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.card,
  },
  title: { flexShrink: 1 },
  mark: { width: 10, height: 10, borderRadius: 5 },
  folded: { transform: [{ rotate: '-90deg' }] },
});
