import { useState } from 'react';
import { View } from 'react-native';
import { Messages } from '@/messages/comments';
import { getHumanDay } from '@/services/dates/dayLabels';
import { HtmlWebView } from '@/ui/html/HtmlWebView';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { useToday } from '@/ui/useToday';
import { type Comment, readContent } from './comment';
import { EntryText } from './EntryText';

const HTML = /<\/?[a-z][^<>]*>/i;

/** What the service noted about a change. Formatted texts open below it, one at a time. */
export function ActivityEntry({ comment }: { readonly comment: Comment }) {
  const { formatMessage } = useIntl();
  const [open, setOpen] = useState('');

  const renderToggle = (text: string) =>
    HTML.test(text) ? (
      <Text
        key={text}
        role="button"
        look="note"
        color="primary"
        onPress={() => setOpen(open ? '' : text)}
        style={{ fontStyle: 'italic' }}
      >
        {formatMessage(open ? Messages.hide_hashtag : Messages.view)}
      </Text>
    ) : undefined;

  return (
    <View>
      <EntryText
        pieces={readContent(comment)}
        renderFilled={comment.attribute === 'description' ? renderToggle : undefined}
      />
      {open ? <HtmlWebView isDynamicHeight fontSize={14} source={{ html: open }} /> : null}
      <Text look="caption">{getHumanDay(comment.created_at, useToday())}</Text>
    </View>
  );
}
