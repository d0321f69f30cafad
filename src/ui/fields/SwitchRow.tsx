/*
 * Shows a label, an optional note and a switch as one pressable row. It keeps no state: a press
 * tells the parent the opposite of `isOn`, and the mark moves only when the parent passes the new
 * value back.
 */
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { useEdit } from '../form/useEdit';
import { Text } from '../Text';
import { SwitchMark } from './SwitchMark';

interface Props {
  readonly label: string;
  /** What being switched on means. */
  readonly note?: string;
  readonly isOn: boolean;
  /** Called with the new value. */
  readonly onToggle: (isOn: boolean) => void;
  readonly disabled?: boolean;
}

/** Something that is either on or off. The whole row can be pressed. */
export function SwitchRow({ label, note, isOn, onToggle, disabled }: Props) {
  const edit = useEdit(String(isOn));
  const press = () => {
    edit();
    onToggle(!isOn);
  };
  // The row carries the role and the state, because `SwitchMark` is only a drawing.
  return (
    <Pressable
      role="switch"
      aria-checked={isOn}
      disabled={disabled}
      onPress={press}
      style={[styles.row, disabled && styles.greyed]}
    >
      <View style={styles.texts}>
        <Text color="secondary">{label}</Text>
        {note ? <Text look="note">{note}</Text> : null}
      </View>
      <SwitchMark isOn={isOn} />
    </Pressable>
  );
}

/**
 * The texts take all the width that is left, which keeps the mark at the far end and lets long
 * texts wrap.
 */
const styles = StyleSheet.create({
  row: { minHeight: theme.touch, flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  texts: { flex: 1 },
  greyed: { opacity: 0.5 },
});
