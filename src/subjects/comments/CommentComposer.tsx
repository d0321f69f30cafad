import { type Ref, useImperativeHandle, useRef } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, type TextInputInstance, View } from 'react-native';
import { IconInlineSend } from '@/icons/comments';
import { Messages } from '@/messages/comments';
import { Messages as Common } from '@/messages/common';
import { hasScreenKeyboard } from '@/platform/keyboard/hasScreenKeyboard';
import { KeepFocus } from '@/platform/keyboard/KeepFocus';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { TextInput } from '@/ui/fields/TextInput';
import { FileTiles } from '@/ui/files/FileTiles';
import { useIntl } from '@/ui/intl';
import { useUnsaved } from '@/ui/useUnsaved';
import { AttachButtons } from './AttachButtons';
import type { CommentPayload } from './calls';
import type { Discussed } from './comment';
import type { Person } from './draft';
import { People } from './People';
import { useComposer } from './useComposer';
import { useFocusWithin } from './useFocusWithin';

export interface ComposerProps {
  /** Its text field, to give it the focus. */
  readonly ref?: Ref<TextInputInstance>;
  /** Decides who can be mentioned. */
  readonly record: Discussed;
  /** What was written stays all the same, such as on a record that is gone by now. */
  readonly isHidden?: boolean;
  /** The comment stays in the field until this resolves. */
  readonly onSend: (comment: CommentPayload) => Promise<unknown>;
  /** Called with true while somebody writes, and other buttons at the lower edge have no room beside the keyboard. */
  readonly onWriting?: (isWriting: boolean) => void;
}

/** A line that opens to a field with people to mention, pictures and files. */
export function CommentComposer({ ref, record, isHidden, onSend, onWriting }: ComposerProps) {
  const { formatMessage } = useIntl();
  const { isFocused, handlers } = useFocusWithin(isNow => onWriting?.(isNow && hasScreenKeyboard()));
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => field.current as TextInputInstance);
  const composer = useComposer(record, async comment => {
    await onSend(comment);
    // The button that had the focus goes.
    if (!hasScreenKeyboard()) field.current?.focus();
  });
  const { files, attached, people, isPreparing, isEmpty, busy } = composer;
  useUnsaved(!isEmpty, { isSending: busy });
  const isOpen = isFocused || !isEmpty;
  const hint = isOpen ? Messages.placeholder_input_comment : Messages.write_a_comment;
  const attach = <AttachButtons files={files} disabled={busy} />;

  function choose(person: Person) {
    composer.onChoose(person);
    field.current?.focus();
  }

  if (isHidden && isEmpty) return null;
  return (
    <View style={styles.composer}>
      {people.length > 0 && <People people={people} onChoose={choose} />}
      {attached.length > 0 && (
        <ScrollView keyboardShouldPersistTaps="always" style={styles.files}>
          <FileTiles files={attached} onRemove={busy ? undefined : files.remove} />
        </ScrollView>
      )}
      <TextInput
        ref={field}
        rows={2}
        readOnly={busy}
        placeholder={formatMessage(hint)}
        value={composer.text}
        onChangeText={composer.onChangeText}
        {...handlers}
        right={!isOpen && attach}
        style={isOpen ? styles.text : styles.line}
      />
      {isOpen && (
        <KeepFocus>
          <View {...handlers} style={styles.buttons}>
            {attach}
            {isPreparing && <ActivityIndicator color={theme.colorPrimary} />}
            <AppButton
              label={formatMessage(Common.send)}
              busy={busy}
              disabled={isEmpty}
              onPress={() => void composer.send()}
              style={styles.send}
            >
              {busy ? (
                <View />
              ) : (
                <IconInlineSend width={20} height={20} color={isEmpty ? theme.colorNeutral40 : undefined} />
              )}
            </AppButton>
          </View>
        </KeepFocus>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  composer: {
    gap: theme.space.label,
    padding: theme.space.page,
    paddingVertical: theme.space.label,
    backgroundColor: theme.background,
  },
  // Shows that a second row follows.
  files: { flexGrow: 0, maxHeight: 150 },
  text: { maxHeight: 144 },
  line: { height: 48, minHeight: 48 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  send: { minHeight: theme.touch, marginLeft: 'auto' },
});
