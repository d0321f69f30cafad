import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconCheckboxChecked, IconCheckboxUnchecked } from '@/icons/checkboxes';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/Text';

interface Props {
  /** For screen readers: whose clock-in or clock-out it is. */
  readonly name: string;
  /** From `readShiftTime`. */
  readonly time: readonly [clock: string, mark?: string];
  readonly isOn: boolean;
  /** The time is being written or removed. */
  readonly isBusy?: boolean;
  readonly disabled?: boolean;
  readonly onPress: () => void;
}

/** A clock time that somebody else can write or remove. */
export function ClockBox({ name, time: [clock, mark], isOn, isBusy, disabled, onPress }: Props) {
  const Box = isOn ? IconCheckboxChecked : IconCheckboxUnchecked;
  return (
    <Pressable
      role="checkbox"
      aria-checked={isOn}
      aria-label={`${name}, ${clock} ${mark ?? ''}`.trimEnd()}
      disabled={disabled}
      onPress={onPress}
      style={styles.box}
    >
      <Text
        // "12:00 pm" and "Clock out" would nearly touch their neighbours.
        look={clock.length > 6 ? 'caption' : 'note'}
        bold={isOn}
        color={isOn ? 'primary' : 'neutral40'}
        align="center"
      >
        {clock}
      </Text>
      {isBusy ? (
        <ActivityIndicator size="small" color={theme.colorPrimary} />
      ) : (
        <Box width={20} height={20} color={theme.colorPrimary} />
      )}
      {mark ? <Text look="caption">{mark}</Text> : null}
    </Pressable>
  );
}

/** Keeps the boxes of a row in line, also if only one of them is marked. */
export const ClockBoxes = ({ children }: { readonly children: ReactNode }) => (
  <View style={styles.boxes}>{children}</View>
);

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row' },
  box: {
    width: 64,
    minHeight: theme.touch,
    alignItems: 'center',
    gap: theme.space.tight,
  },
});
