/*
 * Draws one row of the account menu from its entry and the tab's context: icon, title, a value if
 * the entry has one, and a chevron unless the row is an action.
 */
import { StyleSheet, View } from 'react-native';
import { IconRowChevron } from '@/icons/signs';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import type { MenuRow } from './menu';
import type { AccountTab } from './ways';

interface Props {
  readonly row: MenuRow;
  readonly tab: AccountTab;
  readonly isFirst: boolean;
}

export function MenuItem({ row: { message, icon, way, value, isAction }, tab, isFirst }: Props) {
  // The entry's way is called while the row renders, and only the onPress that it returns waits
  // for the press.
  return (
    <Pressable onPress={way(tab).onPress} style={styles.row}>
      <View style={styles.icon}>{icon}</View>
      <View style={[styles.rest, !isFirst && styles.line]}>
        <Text weight="medium" color="secondary" style={styles.title}>
          {tab.formatMessage(message)}
        </Text>
        {value && (
          <Text size={14} color="neutral60">
            {value(tab)}
          </Text>
        )}
        {!isAction && <IconRowChevron color={theme.colorNeutral40} />}
      </View>
    </Pressable>
  );
}

/**
 * The dividing line is a border of the part beside the icon, so it begins 52 units in. The 52 of
 * the height is a minimum, so a long title can make the row taller.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'stretch' },
  icon: { width: 52, alignItems: 'center', justifyContent: 'center' },
  rest: {
    flex: 1,
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingRight: theme.contentPadding,
  },
  line: { borderTopWidth: 1, borderColor: theme.colorNeutral10 },
  title: { flex: 1 },
});
