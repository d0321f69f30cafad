/*
 * Draws one answer of a filled form, in a way picked by the field's key. Dates and short answers
 * become a single Fact, while tables, attachments and paragraphs stand under the field's name. The
 * order of the checks matters, because a date that can't be read has to fall through to the plain
 * answers.
 */
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/common';
import { formatWithShopFormats, isDateValid } from '@/services/dates';
import { theme } from '@/theme';
import { Fact } from '@/ui/cards/Fact';
import { ViewDocument } from '@/ui/files/ViewDocument';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { TaskFormField } from '../props';
import { CardHtml } from './CardHtml';
import { cleanTable } from './cleanTable';

/** What was filled into one field. Long answers stand below its name. */
export function FormAnswer({ field }: { readonly field: TaskFormField }) {
  const { formatMessage } = useIntl();
  const { key, name, content, files = [] } = field;
  // Signatures leave no trace here, not even their name.
  if (key === 'signature') return null;
  // Content such as "soon" fails this check and is shown by the next branch just as it was
  // written.
  if (key === 'date' && content && isDateValid(content, 'YYYY-MM-DD')) {
    const day = formatWithShopFormats(content).format(formatMessage(Messages.date_format));
    return <Fact label={name} value={day} />;
  }
  // Keys that no branch knows also end up here, as plain text. An empty answer is passed as a
  // single space.
  if (key !== 'table' && key !== 'attachment' && key !== 'paragraph_text')
    return <Fact label={name} value={content || ' '} />;
  return (
    <View style={[styles.answer, key === 'table' && styles.table]}>
      <Text look="note">{name}</Text>
      {key === 'paragraph_text' && (
        <Text look="note" color="neutral80">
          {content}
        </Text>
      )}
      {key === 'attachment' && <ViewDocument data={files} />}
      {key === 'table' && <CardHtml html={`<div class="ck-content">${cleanTable(content ?? '')}</div>`} />}
    </View>
  );
}

const styles = StyleSheet.create({
  answer: { gap: theme.space.label },
  table: { gap: theme.space.page },
});
