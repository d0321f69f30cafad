import { useContext } from 'react';
import { Keyboard } from 'react-native';
import { Messages } from '@/messages/common';
import { hasScreenKeyboard } from '@/platform/keyboard/hasScreenKeyboard';
import type { Pages } from '@/records/usePages';
import { closeNotice, showBriefMessage } from '@/services/notices';
import { useIntl } from '@/ui/intl';
import { Discussion } from '@/ui/pages/discussion';
import { CommentComposer, type ComposerProps } from './CommentComposer';
import { addComment, type CommentPayload } from './calls';
import type { Comment } from './comment';

interface Props extends Omit<ComposerProps, 'onSend'> {
  readonly activities: Pages<Comment>;
}

/** Comments on a record: `<CardPage bar={<CommentInput record={…} activities={activities} />}>`. */
export function CommentInput({ activities, ...composer }: Props) {
  const { formatMessage } = useIntl();
  const { reveal } = useContext(Discussion);
  const { rows, loading, failure, put } = activities;
  const shown = loading === 'first' || failure ? undefined : rows;
  async function send(payload: CommentPayload) {
    showBriefMessage(formatMessage(Messages.comment_is_sending));
    const comment = await addComment(composer.record, payload, shown);
    closeNotice();
    if (hasScreenKeyboard()) Keyboard.dismiss();
    reveal();
    put(comment);
  }
  return <CommentComposer {...composer} onSend={send} />;
}
