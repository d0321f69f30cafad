/*
 * Puts the text area, the toolbar and the top bar's buttons on one screen. What the page tells
 * goes to `useRichText`, whose `formats` come back to light up the toolbar, while commands go from
 * the toolbar straight to the editor through a ref. Saving and leaving are left to that hook.
 */
import { useRef } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { IconClose } from '@/icons/signs';
import { Messages } from '@/messages/common';
import { theme } from '@/theme';
import { useTopBar } from '../bars/useTopBar';
import { useIntl } from '../intl';
import { useSafeArea } from '../safeArea';
import { EditorToolBar } from './EditorToolBar';
import { type EditorHandle, RichTextEditor } from './RichTextEditor';
import { type RichTextProps, useRichText } from './useRichText';

interface Props extends RichTextProps {
  readonly placeholder?: string;
}

/**
 * Merges this screen's name and props into the navigation module's own interface. `componentId`
 * isn't among them.
 */
declare module '@/services/navigation' {
  interface ScreenProps {
    RICH_TEXT_EDITOR_MODAL: Props;
  }
}

/** Lets the user write or change a formatted text. */
export default function RichTextEditorModal({
  componentId,
  placeholder = '',
  ...text
}: Props & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const { top } = useSafeArea();
  const editor = useRef<EditorHandle>(null);
  const { formats, busy, save, leave, onMessage } = useRichText(text, componentId);
  useTopBar(componentId, {
    visible: true,
    leftButtons: [{ label: formatMessage(Messages.cancel), icon: <IconClose />, onPress: leave }],
    rightButtons: [{ label: formatMessage(Messages.save), disabled: busy, onPress: save }],
  });
  // The padding lifts the toolbar above the keyboard. The offset makes up for the safe area and
  // the top bar, which lie above this view.
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={top + theme.toolbarHeight}
      style={styles.screen}
    >
      <RichTextEditor
        editorRef={editor}
        initialContentHTML={text.initialContentHTML ?? ''}
        placeholder={placeholder}
        onMessage={onMessage}
        style={styles.editor}
      />
      <EditorToolBar active={formats} onFormat={command => editor.current?.format(command)} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.white },
  editor: { flex: 1 },
});
