/*
 * Draws one person as a list row with an avatar, a name and a line for each way to reach them.
 * Whether isChosen is given at all turns the row into one that can be ticked.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconCheckboxChecked, IconCheckboxUnchecked } from '@/icons/checkboxes';
import { theme } from '@/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { ListRow } from '@/ui/lists/ListRow';
import { Text } from '@/ui/Text';

interface Props {
  readonly name?: string;
  /** The ways to reach the person. */
  readonly infos: readonly (string | undefined)[];
  /** For rows that can be ticked. */
  readonly isChosen?: boolean;
  /**
   * Takes the place of the tick box if both are given.
   */
  readonly right?: ReactNode;
  readonly onPress?: () => void;
}

/** Somebody who is not an employee yet. */
export function PersonRow({ name = '', infos, isChosen, right, onPress }: Props) {
  // Undefined also picks the unchecked icon here, but the row then draws no box at all; false does
  // draw an empty one.
  const Box = isChosen ? IconCheckboxChecked : IconCheckboxUnchecked;
  // Missing and empty infos are dropped. The remaining texts double as React keys, so they should
  // differ within a row.
  return (
    <ListRow
      choice={isChosen === undefined ? undefined : 'checkbox'}
      isChosen={isChosen}
      left={<Avatar useLetter user={{ name }} size={40} />}
      right={right ?? (isChosen === undefined ? null : <Box color={theme.colorPrimary} />)}
      onPress={onPress}
    >
      <View style={styles.texts}>
        <Text color="secondary" numberOfLines={2}>
          {name}
        </Text>
        {infos.filter(Boolean).map(info => (
          <Text key={info} look="note" numberOfLines={1}>
            {info}
          </Text>
        ))}
      </View>
    </ListRow>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1 } });
