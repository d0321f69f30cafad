/*
 * Shows a task's description as formatted text with an edit button, or, while there is none, its
 * label as a placeholder to press. Both ways lead to the same editor route, which hands its HTML
 * back through onDoneEditing to be stored with save.
 */
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { gotoRoute } from '@/services/navigation';
import { AppButton } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { Section } from '@/ui/Section';
import { Text } from '@/ui/Text';
import { CardHtml } from './CardHtml';
import { Guarded } from './Guarded';
import type { OpenTask } from './useTask';

export function Description({ open: { task, rights, save } }: { readonly open: OpenTask }) {
  const { formatMessage } = useIntl();
  const label = formatMessage(Messages.description);
  const description = task.description ?? '';
  // Unchanged HTML is answered with true at once, without a save. Otherwise the answer is what
  // save resolves to, with undefined read as false.
  const edit = () =>
    gotoRoute('RICH_TEXT_EDITOR_MODAL', {
      initialContentHTML: description,
      placeholder: label,
      // What is left to a colleague stays open, to be added to theirs.
      onDoneEditing: html =>
        html === description || save({ description: html }).then((isStored = false) => isStored),
    });
  // Where a text exists, a user without this right gets no button at all. The placeholder stays
  // pressable for everyone, and Guarded then tells of the missing right.
  const isAllowed = rights.mayChange('description');
  // Presses on the text itself are for its links.
  const change = description && isAllowed && (
    <AppButton
      transparent
      label={formatMessage(Common.edit)}
      style={{ paddingHorizontal: 0 }}
      onPress={edit}
    />
  );
  // Line feeds are turned into HTML line breaks for display only; the editor starts from the
  // description as it is stored.
  return (
    <Section title={label} right={change}>
      <Card>
        {description ? (
          <CardHtml html={description.replaceAll('\n', '<br/>')} />
        ) : (
          <Guarded label={label} isAllowed={isAllowed} onPress={edit}>
            <Text color="neutral40">{label}</Text>
          </Guarded>
        )}
      </Card>
    </Section>
  );
}
