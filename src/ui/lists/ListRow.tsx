import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { Text } from '../Text';

interface Props {
  readonly label?: string;
  /** At the end of the first line. */
  readonly time?: string;
  /** Below the label. */
  readonly note?: string;
  readonly noteLines?: number;
  readonly left?: ReactNode;
  readonly right?: ReactNode;
  /** Separate controls in front of the row and beside it. */
  readonly before?: ReactNode;
  readonly aside?: ReactNode;
  /** For rows that can be selected: several at a time, or only one. */
  readonly choice?: 'checkbox' | 'radio';
  readonly isChosen?: boolean;
  /** Without it, the row is only text, or a choice that can't be changed now. */
  readonly onPress?: () => void;
  /** Shown instead of the label and the note. */
  readonly children?: ReactNode;
}

const Texts = ({ label, time, note, noteLines = 1 }: Props) => (
  <>
    <View style={styles.line}>
      <Text weight="medium" color="secondary" numberOfLines={3} style={styles.text}>
        {label}
      </Text>
      {time ? <Text look="caption">{time}</Text> : null}
    </View>
    {note ? (
      <Text look="note" numberOfLines={noteLines}>
        {note}
      </Text>
    ) : null}
  </>
);

/** The base of all rows in lists and choosers. */
export const ListRow = ({
  before,
  left,
  right,
  aside,
  choice,
  isChosen,
  onPress,
  children,
  ...texts
}: Props) => {
  const content = (
    <>
      {left}
      <View style={styles.text}>{children ?? <Texts {...texts} />}</View>
      {right}
    </>
  );
  return (
    <View style={styles.row}>
      {before}
      {onPress || choice ? (
        <Pressable
          role={choice ?? 'button'}
          aria-checked={choice && Boolean(isChosen)}
          disabled={!onPress}
          onPress={onPress}
          style={styles.main}
        >
          {content}
        </Pressable>
      ) : (
        <View style={styles.main}>{content}</View>
      )}
      {aside}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: theme.space.page,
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
  line: { flexDirection: 'row', alignItems: 'baseline', gap: theme.space.label },
  text: { flex: 1 },
});
