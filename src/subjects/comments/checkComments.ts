import { Messages } from '@/messages/comments';
import { checkIsSeen } from '@/records/checkIsSeen';
import type { Pages } from '@/records/usePages';
import type { Comment } from './comment';

const latestComment = (activities: readonly Comment[]) =>
  activities.find(({ type }) => type === 'comment')?.id;

/** Nobody decides about a record without the comment that came while it was open. */
export const checkComments = ({ rows, again }: Pages<Comment>) =>
  checkIsSeen({
    shown: rows,
    read: again,
    toValues: latestComment,
    refusal: Messages.commented_meanwhile,
  });
