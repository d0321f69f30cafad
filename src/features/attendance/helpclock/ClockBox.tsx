import { ActivityIndicator, StyleSheet } from 'react-native';
import { IconCheckboxChecked, IconCheckboxUnchecked } from '@/icons/checkboxes';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/Text';

interface Props {
  /** For screen readers: whose clock-in or clock-out it is. */
  readonly name: string;
  readonly time: string;
  readonly isOn: boolean;
  /** The time is being written or removed. */
  readonly isBusy?: boolean;
  readonly disabled?: boolean;
  readonly onPress: () => void;
}

/** A clock time that somebody else can write or remove. */
export function ClockBox({ name, time, isOn, isBusy, disabled, onPress }: Props) {
  const Box = isOn ? IconCheckboxChecked : IconCheckboxUnchecked;
  return (
    <Pressable
      role="checkbox"
      aria-checked={isOn}
      aria-label={`${name}, ${time}`}
      disabled={disabled}
      onPress={onPress}
      style={styles.box}
    >
      <Text look="note" bold={isOn} color={isOn ? 'primary' : 'neutral40'} align="center">
        {time}
      </Text>
      {isBusy ? (
        <ActivityIndicator size="small" color={theme.colorPrimary} />
      ) : (
        <Box width={20} height={20} color={theme.colorPrimary} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 64,
    minHeight: theme.touch,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.tight,
  },
});
