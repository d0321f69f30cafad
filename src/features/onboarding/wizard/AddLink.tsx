import { StyleSheet } from 'react-native';
import { IconPlus } from '@/icons/signs';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/Text';

interface Props {
  readonly label: string;
  readonly onPress: () => void;
}

export const AddLink = ({ label, onPress }: Props) => (
  <Pressable onPress={onPress} style={styles.row}>
    <IconPlus width={16} height={16} color={theme.colorPrimary} />
    <Text bold color="primary">
      {label}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { minHeight: theme.touch, flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
});
