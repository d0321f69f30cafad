/*
 * Lays out a mark and its label as one pressable row, with the role and state that screen readers
 * need. It keeps no state: the caller passes `checked` and the mark to draw, and learns of a press
 * through `onPress`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { useEdit } from '../form/useEdit';
import { Text } from '../Text';

export interface ChoiceProps {
  readonly label?: string;
  /**
   * Without a number the label may wrap freely, as for radio buttons; `CheckBox` sets 1.
   */
  readonly labelLines?: number;
  readonly disabled?: boolean;
  readonly style?: StyleProp<ViewStyle>;
}

interface Props extends ChoiceProps {
  readonly role: 'checkbox' | 'radio';
  readonly checked: boolean;
  readonly onPress?: () => void;
  /** The mark that shows whether it is selected. */
  readonly children: ReactNode;
}

/** A mark and its label as one touch target. */
export function Choice({ role, checked, label, labelLines, disabled, onPress, style, children }: Props) {
  const edit = useEdit(String(checked));
  const press = () => {
    // Comes before `onPress`, so the caller has not changed anything yet.
    edit();
    onPress?.();
  };
  return (
    <Pressable
      role={role}
      aria-checked={checked}
      aria-label={label}
      disabled={disabled}
      onPress={press}
      style={[styles.row, style]}
    >
      {children}
      {label ? (
        <Text
          weight="medium"
          color={disabled ? 'neutral40' : 'neutral80'}
          numberOfLines={labelLines}
          style={styles.label}
        >
          {label}
        </Text>
      ) : null}
    </Pressable>
  );
}

/**
 * The label may shrink below its natural width, or a long one would push out of the row.
 */
const styles = StyleSheet.create({
  row: { minHeight: theme.touch, minWidth: theme.touch, flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flexShrink: 1, minWidth: 0 },
});
