/*
 * Draws a pressable title for a top bar: a fixed heading, and below it the name of the selected
 * shift beside a down arrow. It holds no state, so the caller passes the shift in and learns of a
 * press through `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { IconArrowDown } from '@/icons/signs';
import { Messages as Common } from '@/messages/common';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { useIntl } from '../intl';
import { Text } from '../Text';

interface Props {
  readonly selectedShift?: { readonly name: string };
  readonly onPress?: () => void;
}

/** A title with the selected shift below it. Pressing it selects another one. */
export function HeaderBranchSelect({ selectedShift, onPress }: Props) {
  const { formatMessage } = useIntl();
  // `??` replaces only a missing shift, so one whose name is an empty string stays empty. The
  // result is both the visible line and the pressable's label.
  const shift = selectedShift?.name ?? formatMessage(Common.select_shift);
  return (
    <Pressable aria-label={shift} onPress={onPress} style={styles.column}>
      <Text role="heading" weight="semiBold" color="secondary" numberOfLines={1}>
        {formatMessage(Common.quick_check_shift)}
      </Text>
      <View style={styles.choice}>
        <Text look="note" color="primary" numberOfLines={1} style={styles.name}>
          {shift}
        </Text>
        <IconArrowDown color={theme.colorPrimary} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', minHeight: theme.touch, alignItems: 'center' },
  choice: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  name: { flexShrink: 1 },
});
