import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { Text } from '../Text';

interface Props {
  readonly label?: string;
  /** A second line. */
  readonly note?: string;
  readonly left?: ReactNode;
  readonly right?: ReactNode;
  /** A separate control beside the row. */
  readonly aside?: ReactNode;
  /** For rows that can be selected: several at a time, or only one. */
  readonly choice?: 'checkbox' | 'radio';
  readonly isChosen?: boolean;
  readonly onPress?: () => void;
  /** Shown instead of the label and the note. */
  readonly children?: ReactNode;
}

/** The base of all rows in lists and choosers. */
export const ListRow = ({ label, note, left, right, aside, choice, isChosen, onPress, children }: Props) => (
  <View style={styles.row}>
    <Pressable
      role={choice ?? 'button'}
      aria-checked={choice && Boolean(isChosen)}
      disabled={!onPress}
      onPress={onPress}
      style={styles.main}
    >
      {left}
      <View style={styles.text}>
        {children ?? (
          <>
            <Text weight="medium" color="secondary" numberOfLines={3}>
              {label}
            </Text>
            {note ? (
              <Text size={14} color="neutral60" numberOfLines={1}>
                {note}
              </Text>
            ) : null}
          </>
        )}
      </View>
      {right}
    </Pressable>
    {aside}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: theme.contentPadding,
    borderBottomWidth: 1,
    borderColor: theme.colorNeutral10,
  },
  main: {
    flex: 1,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
  },
  text: { flex: 1 },
});
