import { getDecodeUriContent } from '@/services/words/text';
import { textOf } from '@/services/words/textOf';
import type { Announcement } from '../props';

/** The service keeps announcements in one list with news posts, whose messages are formatted. */
export const readMessage = ({ message }: Pick<Announcement, 'message'>) =>
  textOf(getDecodeUriContent(message));
