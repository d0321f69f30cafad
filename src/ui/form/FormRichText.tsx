import { StyleSheet, View } from 'react-native';
import { gotoRoute } from '@/services/navigation';
import { Pressable } from '../buttons/Pressable';
import type { RichTextProps } from '../editor/useRichText';
import { Field, fieldBox, useFieldError } from '../fields/Field';
import { HtmlWebView } from '../html/HtmlWebView';
import { Text } from '../Text';
import type { RowProps } from './row';
import { useEdit } from './useEdit';

type Props = RowProps & RichTextProps;

/** Shows a formatted text as readers will see it. Pressing it opens the editor. */
export function FormRichText({
  label,
  required,
  placeholder,
  disabled = false,
  error: given,
  style,
  ...text
}: Props) {
  const edit = useEdit(text.initialContentHTML);
  const { id, error, buttonHints } = useFieldError({ required, error: given }, text.initialContentHTML);
  const open = () => {
    edit();
    gotoRoute('RICH_TEXT_EDITOR_MODAL', { placeholder, ...text });
  };
  return (
    <Field id={id} label={label} required={required} error={error} style={style}>
      <Pressable
        {...buttonHints}
        aria-label={label ?? placeholder}
        disabled={disabled}
        onPress={open}
        style={[fieldBox({ error, disabled }), styles.box]}
      >
        {text.initialContentHTML ? (
          // Links don't work here, because a press anywhere opens the editor.
          <View style={[styles.preview, disabled && styles.greyed]}>
            <HtmlWebView isDynamicHeight source={{ html: text.initialContentHTML }} />
          </View>
        ) : (
          <Text color="neutral40" style={styles.hint}>
            {placeholder}
          </Text>
        )}
      </Pressable>
    </Field>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 100, alignItems: 'flex-start', paddingHorizontal: 0, overflow: 'hidden' },
  preview: { flex: 1, pointerEvents: 'none' },
  greyed: { opacity: 0.6 },
  hint: { paddingHorizontal: 14, paddingVertical: 12 },
});
