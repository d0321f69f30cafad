import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/tasks';
import { gotoRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { HtmlWebView } from '@/ui/html/HtmlWebView';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { Guarded } from './Guarded';
import { Section } from './Section';
import type { OpenTask } from './useTask';

export function Description({ open: { task, rights, write } }: { readonly open: OpenTask }) {
  const { formatMessage } = useIntl();
  const label = formatMessage(Messages.description);
  const description = task.description ?? '';
  const edit = () =>
    gotoRoute('RICH_TEXT_EDITOR_MODAL', {
      initialContentHTML: description,
      placeholder: label,
      onDoneEditing: html => html === description || write({ description: html }),
    });
  return (
    <Section title={label}>
      <Guarded label={label} isAllowed={rights.may('update-task-description')} onPress={edit}>
        {description ? (
          // Links don't work here, because a press anywhere opens the editor.
          <View style={styles.text}>
            <HtmlWebView
              isDynamicHeight
              fontSize={14}
              source={{ html: description.replaceAll('\n', '<br/>') }}
            />
          </View>
        ) : (
          <Text color="neutral40">{label}</Text>
        )}
      </Guarded>
    </Section>
  );
}

// The page has a margin of its own.
const styles = StyleSheet.create({
  text: {
    margin: -theme.space.page,
    overflow: 'hidden',
    borderRadius: theme.radius,
    pointerEvents: 'none',
  },
});
