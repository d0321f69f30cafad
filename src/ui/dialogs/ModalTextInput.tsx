/*
 * Shows a text field about where the text stood on the screen below, with buttons to close and
 * save in the top bar. `useTextEditor` holds the text, reports changes, saves, and asks before a
 * change is lost; the component places the field and wires up the handlers. The free areas above
 * and below the field leave in the same way as the close button.
 */
import { useState } from 'react';
import {
  KeyboardAvoidingView,
  StyleSheet,
  type TextInputProps,
  useWindowDimensions,
  View,
} from 'react-native';
import { IconClose } from '@/icons/signs';
import { Messages as Common } from '@/messages/common';
import { theme } from '@/theme';
import { useTopBar } from '../bars/useTopBar';
import { Pressable } from '../buttons/Pressable';
import { TextInput } from '../fields/TextInput';
import { useIntl } from '../intl';
import { useSafeArea } from '../safeArea';
import { type TextEditorProps, useTextEditor } from './useTextEditor';

interface Props extends TextEditorProps {
  /** Where the text was shown on the screen below. */
  readonly location: { readonly y: number };
}

declare module '@/services/navigation' {
  interface ScreenProps {
    MODAL_TEXT_INPUT: Props;
  }
}

/** Edits a text in the place where it was shown. */
export default function ModalTextInput({
  location,
  componentId,
  ...props
}: Props & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const { top } = useSafeArea();
  const { height } = useWindowDimensions();
  // `busy` lasts as long as the promise of a save. It locks the field and the save button, so the
  // text can't change under a running save.
  const { text, busy, type, save, leave } = useTextEditor(props, componentId);
  useTopBar(componentId, {
    visible: true,
    leftButtons: [{ label: formatMessage(Common.close), icon: <IconClose />, onPress: leave }],
    rightButtons: [{ label: formatMessage(Common.save), disabled: busy, onPress: save }],
  });
  // Browsers would put the caret before the text.
  const [start, setStart] = useState<TextInputProps['selection']>({ start: text.length });
  // Turns a position in the window into a gap below the top bar. With y 400, an inset of 44 and a
  // bar of 56 the gap is 300; with y 60 the result would be negative, and the page margin is used
  // instead.
  const above = Math.max(theme.space.page, location.y - top - theme.toolbarHeight);
  // The keyboard only moves a field that starts in the lower half: in a window of 800, one at 500
  // moves and one at 300 stays. `selection` is set until its first change, after which the caret
  // is left to the user.
  return (
    <View style={styles.screen}>
      <KeyboardAvoidingView behavior="position" enabled={location.y > height / 2}>
        <Pressable aria-hidden tabIndex={-1} onPress={leave} style={{ height: above }} />
        <TextInput
          autoFocus
          disabled={busy}
          rows={3}
          placeholder={formatMessage(Common.type_content)}
          value={text}
          onChangeText={type}
          selection={start}
          onSelectionChange={() => setStart(undefined)}
        />
      </KeyboardAvoidingView>
      <Pressable aria-hidden tabIndex={-1} onPress={leave} style={styles.below} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: theme.space.page, backgroundColor: theme.white },
  below: { flex: 1 },
});
