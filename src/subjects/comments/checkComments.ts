import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/comments';
import { isAmong } from '@/records/isSame';
import type { Pages } from '@/records/usePages';
import { NotSent } from '@/services/notices/failures';
import { type Comment, quote } from './comment';

/** Nobody decides about a record without the comments that came while it was open. They read them at once. */
export async function checkComments({ rows, again }: Pages<Comment>) {
  const isShown = isAmong(rows);
  const unseen = (await again()).filter(one => one.type === 'comment' && !isShown(one));
  const comments = unseen.map(quote).join('\n');
  if (comments) throw new NotSent(getIntl().formatMessage(Messages.commented_meanwhile, { comments }));
}
