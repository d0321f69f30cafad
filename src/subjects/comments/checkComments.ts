import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/comments';
import { isAmong } from '@/records/isSame';
import type { Pages } from '@/records/usePages';
import { NotSent } from '@/services/notices/failures';
import { isOwn } from './calls';
import { type Comment, quote } from './comment';

/** Nobody decides about a record without what others have written while it was open. They read it at once. */
export async function checkComments({ rows, again }: Pages<Comment>) {
  const isShown = isAmong(rows);
  const unseen = (await again()).filter(one => one.type === 'comment' && !isOwn(one) && !isShown(one));
  const comments = unseen.map(quote).join('\n');
  if (comments) throw new NotSent(getIntl().formatMessage(Messages.commented_meanwhile, { comments }));
}
