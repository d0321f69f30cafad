import { Messages } from '@/messages/tasks';
import { gotoRoute } from '@/services/navigation';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { Section } from '@/ui/Section';
import { Text } from '@/ui/Text';
import { CardHtml } from './CardHtml';
import { Guarded } from './Guarded';
import type { OpenTask } from './useTask';

export function Description({ open: { task, rights, write } }: { readonly open: OpenTask }) {
  const { formatMessage } = useIntl();
  const label = formatMessage(Messages.description);
  const description = task.description ?? '';
  const edit = () =>
    gotoRoute('RICH_TEXT_EDITOR_MODAL', {
      initialContentHTML: description,
      placeholder: label,
      // What is left to a colleague stays open, to be added to theirs.
      onDoneEditing: html =>
        html === description || write({ description: html }).then((isStored = false) => isStored),
    });
  return (
    <Section title={label}>
      <Card>
        <Guarded label={label} isAllowed={rights.mayChange('description')} onPress={edit}>
          {description ? (
            // Links don't work here, because a press anywhere opens the editor.
            <CardHtml isStill html={description.replaceAll('\n', '<br/>')} />
          ) : (
            <Text color="neutral40">{label}</Text>
          )}
        </Guarded>
      </Card>
    </Section>
  );
}
