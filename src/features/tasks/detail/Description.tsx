import { Messages } from '@/messages/tasks';
import { gotoRoute } from '@/services/navigation';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { CardHtml } from './CardHtml';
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
      <Guarded label={label} isAllowed={rights.mayChange('description')} onPress={edit}>
        {description ? (
          // Links don't work here, because a press anywhere opens the editor.
          <CardHtml isStill html={description.replaceAll('\n', '<br/>')} />
        ) : (
          <Text color="neutral40">{label}</Text>
        )}
      </Guarded>
    </Section>
  );
}
