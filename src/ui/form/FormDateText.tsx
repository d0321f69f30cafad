import { StyleSheet } from 'react-native';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { Text } from '../Text';
import { type DateProps, useDateRow } from './useDateRow';

interface Props extends DateProps {
  /** Only for screen readers. */
  readonly label: string;
  /** Shown while there is no date. */
  readonly placeholder: string;
}

/** A date or a time without a box, for use within a line. */
export function FormDateText({ label, placeholder, ...row }: Props) {
  const { value, choose } = useDateRow(row, label);
  return (
    <Pressable aria-label={value ? `${label}, ${value}` : label} onPress={choose} style={styles.text}>
      <Text numberOfLines={1} color={value ? 'secondary' : 'neutral40'}>
        {value ?? placeholder}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  text: { minWidth: theme.touch, minHeight: theme.touch, justifyContent: 'center' },
});
