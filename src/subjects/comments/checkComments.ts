import { Messages } from '@/messages/comments';
import { checkIsSeen } from '@/records/checkIsSeen';
import type { Pages } from '@/records/usePages';
import { isOwn } from './calls';
import type { Comment } from './comment';

const latestOfOthers = (activities: readonly Comment[]) =>
  activities.find(activity => activity.type === 'comment' && !isOwn(activity))?.id;

/** Nobody decides about a record without what others have written while it was open. */
export const checkComments = ({ rows, again }: Pages<Comment>) =>
  checkIsSeen({
    shown: rows,
    read: again,
    toValues: latestOfOthers,
    refusal: Messages.commented_meanwhile,
  });
