/*
 * Draws the keys for a PIN and reports each press, by touch or on a hardware keyboard, through the
 * same two callbacks. It keeps no digits itself: the parent counts them and decides when a PIN is
 * complete. That is also why it goes on reporting keys during a pause or after the last digit.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IconKeypadDelete } from '@/icons/security';
import { Messages } from '@/messages/common';
import { useKeys } from '@/platform/keyboard/useKeys';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  /**
   * Gets one character from '0' to '9', as a string, so that a leading zero isn't lost.
   */
  readonly onDigit: (digit: string) => void;
  readonly onDelete: () => void;
}

interface KeyProps {
  /**
   * The name for screen readers, and the one by which tests find the key. The delete key shows
   * just an icon and depends on it.
   */
  readonly label: string;
  readonly onPress: () => void;
  readonly children: ReactNode;
}

/** Highlights at the first touch, because people type their PIN fast. */
const Key = ({ label, onPress, children }: KeyProps) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.key, pressed && styles.held]}
  >
    {children}
  </Pressable>
);

const digits = [...'0123456789'];

/** Takes the digits of a keyboard too. */
export function PinKeypad({ onDigit, onDelete }: Props) {
  const { formatMessage } = useIntl();
  // Builds an object with one handler for each digit, '0' to '9', and adds Backspace, so the
  // keyboard does just what the keys on the screen do.
  useKeys({
    ...Object.fromEntries(digits.map(digit => [digit, () => onDigit(digit)])),
    Backspace: onDelete,
  });
  // Also passed straight to `map`, whose further arguments it ignores. The `key` is needed there,
  // for the three keys of a row.
  const digit = (label: string) => (
    <Key key={label} label={label} onPress={() => onDigit(label)}>
      <Text look="large">{label}</Text>
    </Key>
  );
  return (
    <View style={styles.keypad}>
      {['123', '456', '789'].map(row => (
        <View key={row} style={styles.row}>
          {[...row].map(digit)}
        </View>
      ))}
      <View style={styles.row}>
        <View style={styles.key} />
        {digit('0')}
        <Key label={formatMessage(Messages.delete)} onPress={onDelete}>
          <IconKeypadDelete />
        </Key>
      </View>
    </View>
  );
}

/**
 * A key takes a fifth of the row, up to 76 points. The radius of 38 is half of that, so the
 * highlight is a circle at every size. The empty view in the last row has the same style and keeps
 * 0 in the middle column.
 */
const styles = StyleSheet.create({
  keypad: { gap: theme.space.card },
  row: { flexDirection: 'row', justifyContent: 'center', gap: theme.space.section },
  key: {
    width: '20%',
    maxWidth: 76,
    aspectRatio: 1,
    borderRadius: 38,
    alignItems: 'center',
    justifyContent: 'center',
  },
  held: { backgroundColor: theme.colorSecondary40 },
});
