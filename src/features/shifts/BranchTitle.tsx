import { StyleSheet, View } from 'react-native';
import { IconChevronDown } from '@/icons/schedule';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/schedule';
import type { Unit } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  readonly branch?: Partial<Unit>;
  readonly onPress: () => void;
}

/** In the top bar: whose schedule this is. Pressing it chooses another branch. */
export function BranchTitle({ branch, onPress }: Props) {
  const { formatMessage } = useIntl();
  const name = branch?.name ?? formatMessage(Messages.select_branch);
  return (
    <Pressable aria-label={`${formatMessage(Lists.branch)}: ${name}`} onPress={onPress} style={styles.title}>
      <Text look="caption">{formatMessage(Lists.branch)}</Text>
      <View style={styles.line}>
        <Text look="title" role="heading" numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <IconChevronDown color={theme.colorSecondary} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  title: { minHeight: theme.touch, maxWidth: '100%', alignItems: 'center', justifyContent: 'center' },
  line: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  name: { flexShrink: 1 },
});
