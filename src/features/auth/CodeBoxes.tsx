import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { Messages } from '@/messages/signIn';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

interface Props {
  /** The number of digits. */
  readonly length: number;
  readonly code: string;
  readonly onChangeCode: (code: string) => void;
  /** Called with the complete code. */
  readonly onFilled: (code: string) => void;
  /** For a secret that the user has chosen: the name of the field, and whether its digits can be read. */
  readonly secret?: { readonly label: string; readonly isShown: boolean };
}

/** Pasted text may contain more than digits. After a complete code, further digits start a new one. */
function readCode(text: string, held: string, length: number) {
  const digits = text.replace(/\D/g, '');
  const added = digits.startsWith(held) ? digits.slice(held.length) : '';
  const isNext = added && (held.length === length || added.length >= length);
  return (isNext ? added : digits).slice(0, length);
}

/** A box for each digit of a code. They share one input, so that phones can fill it in from the message. */
export function CodeBoxes({ length, code, onChangeCode, onFilled, secret }: Props) {
  const { formatMessage } = useIntl();
  const [focused, setFocused] = useState(false);
  const isHidden = secret?.isShown === false;

  function onChangeText(text: string) {
    const typed = readCode(text, code, length);
    if (typed === code) return;
    onChangeCode(typed);
    if (typed.length === length) onFilled(typed);
  }

  return (
    <View style={styles.row}>
      {Array.from({ length }, (_, at) => (
        <View
          key={at}
          aria-hidden
          style={[styles.box, focused && at === Math.min(code.length, length - 1) && styles.next]}
        >
          <Text look="large">{isHidden && code[at] ? '•' : code[at]}</Text>
        </View>
      ))}
      <TextInput
        autoFocus
        caretHidden
        aria-label={secret?.label ?? formatMessage(Messages.login_verify)}
        inputMode="numeric"
        autoComplete={secret ? 'off' : 'one-time-code'}
        secureTextEntry={isHidden}
        value={code}
        onChangeText={onChangeText}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: theme.space.label, overflow: 'hidden' },
  box: {
    flex: 1,
    maxWidth: 52,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius,
    borderWidth: 1.5,
    borderColor: theme.colorSecondaryLight,
    backgroundColor: theme.white,
  },
  next: { borderColor: theme.colorPrimary },
  // Moves the input's own text out of sight to the left. Touching any box then continues at the end.
  field: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -160,
    right: 0,
    fontSize: 16,
    color: 'transparent',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
