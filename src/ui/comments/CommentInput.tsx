/*
 * Sends what the composer hands over as a comment on its record. A brief message shows while the
 * call runs. After that the message closes, a screen keyboard is dismissed, the discussion is
 * revealed and the owner gets the new comment through `onSent`.
 */
import { useContext } from 'react';
import { Keyboard } from 'react-native';
import { Messages } from '@/messages/common';
import { hasScreenKeyboard } from '@/platform/keyboard/hasScreenKeyboard';
import { addComment, type CommentPayload } from '@/services/comments/calls';
import type { Comment } from '@/services/comments/comment';
import { closeNotice, showBriefMessage } from '@/services/notices';
import { useIntl } from '../intl';
import { Discussion } from '../pages/discussion';
import { CommentComposer, type ComposerProps } from './CommentComposer';

/**
 * `onSend` is taken out, as the component brings its own.
 */
interface Props extends Omit<ComposerProps, 'onSend'> {
  readonly onSent: (comment: Comment) => void;
}

/** Comments on a record: `<CardPage bar={<CommentInput record={…} onSent={activities.put} />}>`. */
export function CommentInput({ onSent, ...composer }: Props) {
  const { formatMessage } = useIntl();
  const { reveal } = useContext(Discussion);
  async function send(payload: CommentPayload) {
    showBriefMessage(formatMessage(Messages.comment_is_sending));
    // If this rejects, `send` ends here and the composer gets the rejection, so `onSent` receives
    // only what `addComment` returned.
    const comment = await addComment(composer.record, payload);
    closeNotice();
    if (hasScreenKeyboard()) Keyboard.dismiss();
    reveal();
    onSent(comment);
  }
  return <CommentComposer {...composer} onSend={send} />;
}
