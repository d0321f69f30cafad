import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable } from '../Pressable';
import { Text } from '../Text';
import { theme } from '../theme';
import { type DateProps, useDateRow } from './useDateRow';

interface Props extends DateProps {
  /** Only read out. */
  readonly label: string;
  /** Stands there while there is no date. */
  readonly placeholder: string;
  readonly disabled?: boolean;
  readonly style?: StyleProp<ViewStyle>;
}

/** A date or a time within a line of other things, without a box. */
export function FormDateText({ label, placeholder, disabled = false, style, ...row }: Props) {
  const { value, choose } = useDateRow(row, label);
  return (
    <Pressable
      aria-label={value ? `${label}, ${value}` : label}
      disabled={disabled}
      onPress={choose}
      style={[styles.text, style]}
    >
      <Text numberOfLines={1} color={value && !disabled ? 'secondary' : 'neutral40'}>
        {value ?? placeholder}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  text: { minWidth: theme.touch, minHeight: theme.touch, justifyContent: 'center' },
});
