/*
 * Keeps the typed text itself and hands the parent a tidied copy to search for. Typing and the
 * clear button both go through `change`, so the field and the parent's search stay in step.
 */
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInputInstance, type ViewStyle } from 'react-native';
import { IconSearch } from '@/icons/lists';
import { IconClose } from '@/icons/signs';
import { Messages } from '@/messages/common';
import { theme } from '@/theme';
import { IconButton } from '../buttons/IconButton';
import { useIntl } from '../intl';
import { TextInput } from './TextInput';

interface Props {
  readonly placeholder?: string;
  /** Called after every change with what to search for: the whole text, however its accents were typed. */
  readonly onChangeText: (text: string) => void;
  readonly style?: StyleProp<ViewStyle>;
}

/** Filters the list below it. */
export function SearchBox({ placeholder, onChangeText, style }: Props) {
  const { formatMessage } = useIntl();
  const [text, setText] = useState('');
  const change = (next: string) => {
    // The field keeps the raw text. If it were trimmed too, the space after a first word would
    // vanish as soon as it was typed.
    setText(next);
    onChangeText(next.trim().normalize('NFC'));
  };
  const input = useRef<TextInputInstance>(null);
  // The button disappears with the text, so the focus is put back into the field for typing on.
  function clear() {
    change('');
    input.current?.focus();
  }
  return (
    <TextInput
      ref={input}
      placeholder={placeholder ?? formatMessage(Messages.search)}
      returnKeyType="search"
      autoCorrect={false}
      value={text}
      onChangeText={change}
      left={<IconSearch color={theme.colorNeutral40} />}
      right={
        text !== '' && (
          <IconButton label={formatMessage(Messages.clear)} onPress={clear} style={styles.clear}>
            <IconClose width={16} height={16} color={theme.colorNeutral40} />
          </IconButton>
        )
      }
      fieldStyle={style}
    />
  );
}

/**
 * Cancels the box's horizontal padding of 14, so the button reaches its edge.
 */
const styles = StyleSheet.create({
  clear: { marginRight: -14 },
});
